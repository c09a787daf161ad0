/*
 * Builds four exercises about people who work at night: V4 tells and then asks, V5 gives riddles
 * about shadows, V7 has clocks dragged to places of work, and V8 asks who belongs to a thing.
 * Workers are known by plain names such as "baker"; Crew turns a name into a figure, and the same
 * name marks the spot or slot and stands in the answer, so the spellings must agree. Each exercise
 * starts from a table and makes its lists from it in the same order, so one index means the same
 * question throughout. The parts that run them take over from there.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Pip wants to help everybody who works at night, and everybody has more work then.
public sealed partial class C7_L21
{
    // Everybody with what they work with.
    static Node Crew(string who, float x, Pose pose = Pose.Hold, float size = .84f, float y = Ground) => who switch
    {
        "baker" => Friend(BakerHead, x, pose, size * .92f, y, "🥖"),
        "guard" => Friend(GuardHead, x, pose, size * .88f, y, "🔦", Cap).Dressed("#3D5A98", "#2B3D66"),
        "lorry driver" => Friend(DriverHead, x, pose, size, y, "scenery/steering wheel"),
        "astronomer" => Friend(AstronomerHead, x, pose == Pose.Hold ? Pose.UseATelescope : pose, size, y),
        "nurse" => Friend(Nurse, x, pose, size, y, "🍼"),
        "taxi driver" => Friend("👨🏻‍🦳", x, pose, size, y, "🚕"),
        "firefighter" => Friend("👩🏻‍🚒", x, pose, size * .95f, y, "🧯"),
        "fisherman" => pose == Pose.Hold ? Friend("grandpa", x, Pose.Fish, size, y) : Friend("grandpa", x, pose, size, y, "🎣"),
        "cleaner" => pose == Pose.Hold ? Friend("mum", x, Pose.Sweep, size, y) : Friend("mum", x, pose, size, y, "🧹"),
        "pilot" => Friend("👨🏻‍✈️", x, pose, size * .95f, y, "✈️"),
        _ => Friend("👮🏻", x, pose, size * .95f, y, "whistle"),
    };

    /// <summary>
    /// Makes the spot that is tapped, named after the worker so that an answer can point to it. The
    /// pieces in found are placed by page coordinates, like x itself; V4 gives them to the right
    /// worker alone. A spot is 330 wide, and the closest neighbours in V4 and V8 stand 380 apart,
    /// which leaves 50 between them. Crew draws 👮🏻 for any name it doesn't list, so a misspelt
    /// worker gives a wrong figure and no error.
    /// </summary>
    static Node Chosen(string who, float x, params IEnumerable<IPiece?> found) => Spot(who, x, -60, 330, 560, Crew(who, x, size: .95f), found);

    /// <summary>
    /// Here y is where his feet are. Scenes that put him on something pass their own: -150 for the
    /// table, 190 for the top of the lorry.
    /// </summary>
    static Node Pip(float x, Pose pose, float size = .9f, float y = Ground) => Friend("pip", x, pose, size, y);

    /// <summary>
    /// Owl tells about a working day in six pages, and then come five questions, about the same
    /// five workers in the same order. Renaming "waits" to "sel" ties the spots to C7_L21_V4, which
    /// passes "sel" on as the name of what changes with a tap.
    /// </summary>
    public Node V4()
    {
        // Each entry holds the line, the name of the right spot, the page and the reply. On the
        // first page "baker" names the third spot, the one that also has the bed and the 💤 to
        // show. This must be a finished array: the loop below renames children of these very
        // spots, and a query would make new spots when it is read again.
        QuestionPage[] asked =
        [
            new("Who snores at noon?", "baker", Page(Place.Park,
                Pip(-640, Pose.Drum),
                Chosen("guard", -170),
                Chosen("lorry driver", 210),
                Chosen("baker", 700, Friend(BakerHead, 690, Pose.SleepInBed, .6f), Pic("💤", 600, 200, 200).Comes(.4f))),
                "Pip, please! It's my night."),
            new("Whose son scores a goal?", "guard", Page(Place.SchoolYard,
                Friend("👦🏻", -600, Pose.Kick, 1),
                Chosen("nurse", -130),
                Chosen("lorry driver", 310),
                Chosen("guard", 730, Friend(GuardHead, 730, Pose.Catch, .86f, Ground, "⚽", Cap).Dressed("#3D5A98", "#2B3D66"))),
                "Goal! That's my boy!"),
            new("Cornflakes at four! Who is that?", "lorry driver", Page(Place.Kitchen,
                Clock(4, 0, -390, 330, 230),
                Pic("cornflakes", -620, -180, 380),
                Chosen("lorry driver", -130, Friend(DriverHead, -130, Pose.Eat, 1, holds: "🥣"), Pip(-620, Pose.Cheer, .7f, -130)),
                Chosen("baker", 310),
                Chosen("nurse", 740)),
                "Pip! Get out of my cornflakes!"),
            new("Who doesn't like clouds?", "astronomer", Page(new Backdrop(Place.Hills, Mood.Evening),
                Pic("☁️", -480, 260, 480).Floating(), Pic("☁️", 330, 380, 420).Floating(),
                Pip(-640, Pose.PointUp),
                Chosen("astronomer", -130, Friend(AstronomerHead, -130, Pose.Cry, .98f), Pic("🌧️", -130, 390, 380).Floating().Comes(.2f)),
                Chosen("lorry driver", 310),
                Chosen("guard", 740)),
                "Go away, clouds! I can't work!"),
            new("White shoes and a long night in the hospital.", "nurse", Night(Place.Hospital,
                Pip(-620, Pose.SleepInBed, .9f),
                Chosen("lorry driver", -20),
                Chosen("baker", 380),
                Chosen("nurse", 760, Friend(Nurse, 760, Pose.Hush, 1), Pic("💤", -330, 160, 200).Comes(.3f))),
                "Are you ill, Pip? No, you're just tired."),
        ];
        // Who is found does something else.
        foreach (var one in asked.SelectMany(page => page.Spots)) one["waits"].Name = "sel";
        // The pages are handed over with their spots already renamed. The hours in Owl's lines are
        // written a second time as numbers for Clock, 12, 2, 4, 6 left without a clock, then 8, so
        // a changed line needs its clock changed, too.
        return ToldThenTapped.OnPages(new C7_L21_V4 { rightAudio = "fx:right" }, Place.Park, "mum", asked,
            ([("owl", "It's noon. The baker is asleep in his hat.")],
                Page(Place.Bedroom,
                    Clock(12, 0, -660, 230, 250),
                    Friend(BakerHead, 60, Pose.SleepInBed, 1.25f))),
            ([("owl", "At two the guard plays football with her son.")],
                Page(Place.Park, Clock(2, 0, -680, 230, 250), Worker(GuardHead, 480, Pose.Kick, 1.1f), Friend("👦🏻", -300, Pose.Jump, 1.05f))),
            ([("owl", "The lorry driver eats breakfast at four in the afternoon.")],
                View(new(Place.Kitchen), 1.4f, -100, 40, Clock(4, 0, -660, 200, 300), Friend(DriverHead, 60, Pose.Eat, 1.5f, -480, "🥣"), Pic("cornflakes", 640, -160, 480))),
            ([("owl", "At six the astronomer cleans her glasses. It's cloudy!")],
                View(new(Place.Hills, Mood.Evening), 1.3f, 100, 60,
                    Pic("☁️", -560, 170, 620).Floating().Moves(-420, 170, 0, 3),
                    Pic("☁️", 620, 230, 700).Floating().Moves(500, 230, 0, 3),
                    Friend(AstronomerHead, 0, Pose.Hold, 1.3f, -450, "👓").Feels(Feeling.Sad))),
            ([("owl", "The nurse puts on her white shoes at eight.")],
                Night(Place.Hospital, Clock(8, 0, -680, 230, 250), Friend(Nurse, 0, Pose.Hold, 1.15f, holds: "👟"), Friend("pip", 520, Pose.Hold, .9f, holds: "👟"))),
            ([("owl", "At ten they say good morning to each other. Everybody laughs.")],
                Night(Place.Street,
                    Friend(BakerHead, -640, Pose.Laugh, .9f),
                    Crew("guard", -320, Pose.Wave),
                    Friend(DriverHead, 0, Pose.Laugh, .98f),
                    Friend(AstronomerHead, 330, Pose.Wave, .98f),
                    Friend(Nurse, 680, Pose.Laugh, .98f))));
    }

    /// <summary>
    /// Each riddle has the right worker, another one for the second window, a voice, a reply, two
    /// clues and a closing scene. The six names also come once each as the other one, so whoever is
    /// right in one riddle is wrong in another. The page reads Clues[0] and Clues[1] directly, so a
    /// riddle with a single clue would throw.
    /// </summary>
    public Node V5()
    {
        (string Name, string Other, string Voice, string Reply, (string Line, Sprite Seen)[] Clues, Node Then)[] riddles =
        [
            ("baker", "lorry driver", "grandpa", "A warm roll for you!", [("My hands are white, and my oven is red.", "oven"), ("I start work when you dream.", "🌙")],
                Close(Place.Kitchen, Mood.Night, Friend(BakerHead, -400, Pose.Hold, 1.2f, holds: "🥐"), Pip(330, Pose.Cheer, 1.4f))),
            ("guard", "astronomer", "mum", "Click! All the doors are shut.", [("I walk and walk, but I never go far.", "👟"), ("I say good night to every door.", "🚪")],
                Close(Place.Museum, Mood.Night, Pic("🚪", -430, 0, 760).Floating(), Crew("guard", 60, Pose.Hold, 1.08f), Pip(620, Pose.Hush, 1))),
            ("lorry driver", "nurse", "dad", "Honk, honk! Take one.", [("I sit all night, and I still see ten towns.", "🏘️"), ("There are twenty tonnes of apples behind me.", "🍎")],
                Close(Place.Street, Mood.Night, Pic(Driver, -200, 0, 960), Pip(590, Pose.Eat, 1.2f), Pic("🍎", 300, -260, 200).Moves(370, -260, .1f, 1))),
            ("astronomer", "taxi driver", "grandma", "Nine million and one …", [("I need a dark sky.", "🌌"), ("I count, and I never finish.", "🔢")],
                Close(Place.Hills, Mood.Night, Friend(AstronomerHead, 330, Pose.UseATelescope, 1.4f), Pic("⭐", -560, 230, 260).Floating(), Pip(-500, Pose.Cheer, .9f), Pic("⭐", -230, 330, 170).Floating())),
            ("nurse", "baker", "mum", "Sleep well. You're better already.", [("I walk on soft shoes.", "👟"), ("I bring water and a smile.", "🥛")],
                Close(Place.Hospital, Mood.Night, Pip(-230, Pose.SleepInBed, 1.35f), Friend(Nurse, 560, Pose.Hush, 1.15f))),
            ("taxi driver", "guard", "dad", "Here we are. Have a good trip!", [("\"To the station, please!\"", "🚉"), ("My car is yellow, and it waits in the rain.", "🌧️")],
                Close(Place.Station, Mood.Night, Pic(TaxiDriver, -300, -10, 860), Pip(360, Pose.Wave, 1.2f), Pic("🧳", 680, -200, 320))),
        ];
        // The same question for all riddles, used as the part's own text and sound and as the line
        // of each page. What tells the riddles apart is in data.
        const string who = "Who is it?";
        // Behind two windows there are shadows. Pip and Owl stand below and think of what they hear, until the light goes on.
        Color[] walls = ["#7C6BB0", "#4F7FB5", "#A8627F", "#5B8F86", "#8A6FA8", "#B0785A"];
        // Text and sound of the clues come from the same list, so strs[n] and clips[n] belong
        // together. The entries of data follow riddles, as do the pages below.
        var part = new C7_L21_V5 { who_str = who, who_clip = Spoken(who), data = [.. riddles.Select(r => new C7_L21_V5_Data { strs = [.. r.Clues.Select(c => c.Line)], clips = Spoken(r.Clues.Select(c => c.Line)) })] };
        // The right shadow changes sides: for i = 0 the baker is behind the right window at 620,
        // for i = 1 the guard is behind the left one at -620, and the other worker takes the free
        // window. The houses get walls[i] and walls[(i + 2) % 6], so they differ in colour, but a
        // seventh riddle would need a seventh colour. The pictures of the two clues come at .4 and
        // 4.5, so that the second doesn't give itself away while the first is told.
        var scene = By(part, () => AskOnPages(Place.Night, "owl",
            [.. riddles.Select((r, i) => new QuestionPage(who, r.Name, Night(Place.Street,
                Landscape(new(Place.Street, Mood.Night), 1.2f, 0, 60),
                House(-620, walls[i]), House(620, walls[(i + 2) % walls.Length]),
                Shadow(r.Name, i % 2 == 0 ? 620 : -620), Shadow(r.Other, i % 2 == 0 ? -620 : 620),
                Friend("pip", -120, i % 2 == 0 ? Pose.Think : Pose.PointUp, 1, -440), Friend("owl", 140, i % 2 == 0 ? Pose.Listen : Pose.Think, .82f, -440),
                Oval(0, 235, 590, 330, "#FFFFFFD8"), Oval(-150, 62, 60, 48, "#FFFFFFD8"),
                Pic(r.Clues[0].Seen, -130, 230, 270).Floating().Comes(.4f), Pic(r.Clues[1].Seen, 140, 230, 270).Floating().Comes(4.5f)), r.Reply).Then(r.Then))]));
        // Has to wait until the scene is built, since nothing above fills part.cards. Zip joins
        // cards and riddles by position, so the first card gets the baker's reply in grandpa's
        // voice.
        foreach (var (card, r) in part.cards.Zip(riddles)) card._rightaudio = Spoken(r.Reply, r.Voice);
        return scene;
    }

    // With a roof, and flowers below its window.
    static Node House(float x, Color wall) => AsOne(
        Box(x, -10, 650, 960, 0, wall.Lighter(.12f), wall.Darker(.2f)),
        Box(x, 455, 730, 130, 26, "#7A3F5C", "#57294A"),
        Box(x, 398, 700, 26, 8, "#F3E9F7", "#C9BEDC"),
        Box(x, -465, 690, 60, 8, "#5A5680", "#44406A"));

    // In the light one sees only an outline.
    static Node Shadow(string who, float x) => Spot(who, x, 50, 560, 620, AsOne(
        Box(x, 50, 580, 640, 26, "#FFFFFF", "#D8CDE8"),
        Group("pane", x, 50, 524, 584, new Mask { Radius = 16 }, Box(0, 0, 524, 584, 0, "#FFE9A3", "#F7BE55"), Pic(who is "nurse" ? NurseAtWork : who == "taxi driver" ? TaxiDriver : PictureOf(who), 0, -40, 520).Floating().Lit("#15102E")),
        Box(x, -275, 640, 40, 16, "#FFFFFF", "#C9BEDC"), Near("flower tub", x, -330, 230)), []);

    /// <summary>
    /// Each shift goes into seven lists, and index i means the same shift in all of them: problems,
    /// dragItems, dragItemList, slotItems, p_objs, slotItemList and homes. AtWorkNow and C7_L21_V7
    /// pick nodes by the number of the question, so reordering one list alone would put the wrong
    /// clock or place beside a line. The postman, the teacher, the cook and the singer are drawn
    /// directly, because Crew doesn't know them.
    /// </summary>
    public Node V7()
    {
        (string Worker, Place Where, Node Waits, Node Starts, string Time, string Line, string Reply)[] shifts =
        [
            ("baker", Place.Kitchen, Crew("baker", 0, Pose.Stand), Crew("baker", 0, Pose.Cheer), "3:00", "The baker is at work at three, before all the birds.", "The first bread is ready at five."),
            ("guard", Place.Museum, Crew("guard", 0, Pose.Stand), Crew("guard", 0), "9:45", "The guard starts at a quarter to ten.", "Her torch has new batteries."),
            ("lorry driver", Place.Street, Friend(DriverHead, 0), Pic(Driver, 60, -90, 620), "4:20", "The lorry driver leaves at twenty past four.", "No traffic, only foxes."),
            ("astronomer", Place.Hills, Friend(AstronomerHead, 0), Crew("astronomer", 60), "11:30", "The astronomer begins at half past eleven.", "Now it's really dark."),
            ("postman", Place.Park, Friend("👨🏻‍🦱", 0).Dressed("#FFC93C", "#3D5A98"), Friend("👨🏻‍🦱", 0, Pose.Hold, holds: "✉️").Dressed("#FFC93C", "#3D5A98"), "5:50", "The postman gets up at five. At ten to six he's at work.", "He knows every dog by name."),
            ("teacher", Place.Classroom, Friend("owl", 0, size: 1.1f), Friend("owl", 0, Pose.Read, 1.1f), "7:10", "The teacher opens the classroom at ten past seven.", "Owl likes it quiet first."),
            ("cook", Place.Restaurant, Friend("👩🏻‍🍳", 0, size: .9f), Friend("👩🏻‍🍳", 60, Pose.Cook, .9f), "2:15", "The cook comes at a quarter past two.", "Dinner for eighty people!"),
            ("singer", Place.Theatre, Friend("👩🏻‍🎤", 0), Friend("👩🏻‍🎤", 0, Pose.Sing), "8:00", "The singer sings at eight o'clock.", "And she sleeps till noon."),
        ];
        // At each place of work there hangs a clock without hands, and below it lie two that have some.
        const float clock = 330, wall = 520, hangs = 60;
        var part = new C7_L21_V7 { dragMode = ITemDragDropMode.SlotMultiItem };
        // The answer names first the clock and then the slot: "3:00,baker" for the first shift.
        // Both halves must match the identifiers given below.
        part.problems = [.. shifts.Select(s => Ask(s.Line, $"{s.Time},{s.Worker}"))];
        // The time is the identifier, and "clock 3:00" is the picture. The same picture name is
        // used for the card's face and for the clock that the slot shows in the end.
        part.dragItems = [.. shifts.Select(s => new Card { _identifier = s.Time, _sprite = $"clock {s.Time}" })];
        // The cards that are dragged, in the order of dragItems. Being a list of finished nodes,
        // it can be changed in the loop below and put into the homes afterwards.
        part.dragItemList = [.. shifts.Select(s => DragCard(s.Time, clock, clock, $"clock {s.Time}"))];
        // Takes from each card what makes it look like a card, so that just a round clock is left
        // to drag.
        foreach (var card in part.dragItemList)
        {
            // The exclamation mark checks nothing at run time: a back without a Shape would throw
            // on the next line. The shape stays in place and loses merely its colour and shadow.
            var back = card["back"].Get<Shape>()!;
            (back.Color, back.Shadow) = (Color.Clear, 0);
            // Without a visible back there is no border to keep, so the picture takes up the face.
            card["face"]["Image"].Fill();
        }
        // Here the worker is the identifier, the second half of the answer. The reply is given as
        // text and as sound from the same string, so the two can't differ.
        part.slotItems = [.. shifts.Select(s => new Card { _identifier = s.Worker, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) })];
        // Whose turn it is is at work there.
        part.p_objs = [.. shifts.Select((s, i) => Group(s.Worker, 0, 0, 0, 0, Later("right", Landscape(new(s.Where, i is 4 or 5 ? Mood.Evening : Mood.Night), 1.3f, i % 3 * 150 - 150, 50))))];
        // A slot is named after the worker and holds a figure that waits, a dial without hands and
        // a hidden group named after the time, with the figure at work and the finished clock.
        // AtWorkNow keeps just the slot of the current question active, which is why all of them
        // can hang at the same place.
        part.slotItemList = [.. shifts.Select(s =>
        {
            // Kept in a variable because it is needed twice: as a child of the slot and as the one
            // that Instead refers to. A second call of Standing would make a different node, and
            // Instead would point to one that isn't in the slot.
            var waits = Standing(s.Waits);
            // The slot hangs at x 60, and Standing takes the same 60 off again, so the figure is
            // at -620 on the page. The hour dots take the sine for x and the cosine for y: hour 0
            // is at (0, 176.8), the top, and hour 3 at (176.8, 0), the right. The finished clock
            // is 550 wide and so covers the dial of 520.
            return Group(s.Worker, hangs, 90, wall, wall,
                new Shape { Color = Color.Clear },
                waits,
                Oval(0, 0, wall, wall, "#7FB8EC", "#4F8FD0"), Oval(0, 0, wall * .84f, wall * .84f, "#FFFFFF", "#E3EDF7"),
                AsOne(Enumerable.Range(0, 12).Select(hour => MathF.SinCos(hour * MathF.PI / 6)).Select(at => Oval(at.Sin * wall * .34f, at.Cos * wall * .34f, 26, 26, "#9FB6D0"))),
                Later(s.Time, AsOne(new Instead { of = waits }, Standing(s.Starts), Pic($"clock {s.Time}", 0, 0, wall + 30).Floating())));
        })];
        // One home for each card, made once. The same nodes are used three times: they lose their
        // frames below, lie on the boards, and are moved by AtWorkNow, so a query that made new
        // homes on each reading would break the link.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card))];
        // They hang on the wall without frames.
        foreach (var home in homes) home.Get<Shape>()!.Enabled = false;
        // The first board takes shifts 0 to 3, the second 4 to 7. The two fours must equal
        // OnABoard in C7_L21_V7, which shows the next board whenever the question number divides
        // by it. A ninth shift would be on no board, and Lacks would ask for a third. Backgrounds
        // come first, then slots, then homes, so that the clocks lie on top.
        part.q_obs = [.. Enumerable.Range(0, 2).Select(board => Later(Page(new Backdrop(Place.Street, Mood.Night),
        [
            .. part.p_objs.Skip(board * 4).Take(4),
            .. part.slotItemList.Skip(board * 4).Take(4),
            .. homes.Skip(board * 4).Take(4),
        ])))];
        // AtWorkNow gets the same homes that lie on the boards. For each question it leaves three
        // of them active, the right clock and two from the same four, at heights 285, 17 and -251.
        return On(Place.Street, Scene(part, [new AtWorkNow { Homes = homes }, .. part.q_obs]));

        // Left of the clock, with both feet on the ground.
        static Node Standing(Node who) => Group("who", -620 - hangs, -50, 0, 0, who.Floating()).Sized(1.2f);
    }

    /// <summary>
    /// Ten questions, each with a thing on the left and three workers to choose from. lost and said
    /// belong together by position: the first line in said is what the baker calls out after the
    /// croissants, and the tenth goes with the police officer. Insert in both at the same place. If
    /// said were shorter, C7_L21_V8 would leave out the missing lines without a word.
    /// </summary>
    public Node V8()
    {
        // The astronomer sees her very near.
        var large = Group("seen", -250, 30, 900, 900, new Mask { Radius = 450 }, Box(0, 0, 900, 900, 0, "#1B2357", "#37408A"), Pic("⭐", -270, 260, 170), Friend("pip", 0, Pose.Cheer, 1.8f, -620));
        // Puts the thing and the three workers on one page. Zip stops at the shorter side, so a
        // fourth name would be dropped silently, and the answer must be one of the first three.
        // The text for wrong names the right worker, because C7_L21_V8 goes on to the next
        // question after a wrong tap and this is the last that is heard about it.
        static QuestionPage Lost(string line, string answer, string wrong, Place place, Mood hour, Node thing, string[] three, Node then) =>
            new QuestionPage(line, answer, View(new(place, hour), 1.2f, 0, 40, [thing, .. three.Zip(new float[] { 10, 400, 780 }, (who, x) => Chosen(who, x))])) { Wrong = wrong }.Then(then);
        // The order of the three names is their order on the page, from left to right, and nothing
        // here mixes them. The right one stands first four times, second three times and third
        // three times; keep such a spread when adding one, or the place gives the answer away.
        QuestionPage[] lost =
        [
            Lost("Mmm! Whose are they?", "baker", "They're still warm. The baker needs them!", Place.Kitchen, Mood.Night,
                AsOne([Table(-580, Ground, 760, 230), .. SideBySide(3, 230).Select(x => Pic("🥐", -580 + x, -60, 270))]), ["baker", "pilot", "police officer"],
                Close(Place.Kitchen, Mood.Night, Table(-300, Ground, 900, 230), Pip(-300, Pose.Eat, 1.15f, -150).Meant(), Crew("baker", 480, Pose.Shrug, 1.2f))),
            Lost("Careful, that's for stars!", "astronomer", "The astronomer looks at stars with it.", Place.Hills, Mood.Night,
                Pic("🔭", -550, -60, 640), ["astronomer", "cleaner", "nurse"],
                Close(Place.Hills, Mood.Night, large, Crew("astronomer", 600, size: 1.2f))),
            Lost("Who must shut forty doors?", "guard", "The guard has all the keys.", Place.Museum, Mood.Night,
                Friend("🦕", -550, Pose.Sleep, 1.2f), ["firefighter", "fisherman", "guard"],
                Close(Place.Museum, Mood.Night, Friend("🦕", -330, Pose.Cheer, 1.12f), Pip(130, Pose.Dance, .95f), Crew("guard", 600, Pose.Cheer, 1))),
            Lost("One tyre is flat. Whose lorry is it?", "lorry driver", "It's a lorry, so it's the lorry driver.", Place.Street, Mood.Night,
                AsOne(Pic("🚚", -550, -110, 700).Turned(-5), Pic("flat-tyre", -310, -300, 230)), ["baker", "lorry driver", "pilot"],
                Close(Place.Street, Mood.Night, Pic("🚚", -300, -60, 900).Turned(-5), Pic("flat-tyre", 0, -270, 300), Pip(-200, Pose.Cheer, .75f, 190).Meant(), Friend(DriverHead, 560, Pose.Head, 1.2f).Feels(Feeling.Sad))),
            Lost("Who looks after her till morning?", "nurse", "In a hospital that's the nurse.", Place.Hospital, Mood.Night,
                Friend("👶🏻", -570, Pose.SleepInBed, 1).Feels(Feeling.Cries), ["astronomer", "nurse", "lorry driver"],
                Close(Place.Hospital, Mood.Night, Friend("👶🏻", -330, Pose.SleepInBed, 1.3f), Crew("nurse", 290, Pose.Hush, 1.2f), Pip(700, Pose.Sing, .95f))),
            Lost("Who has the long ladder?", "firefighter", "The firefighter brings her down.", Place.Hills, Mood.Night,
                AsOne(Pic("🏠", -550, -120, 620), Friend("🐈", -550, Pose.Sit, .8f, 150).Feels(Feeling.Cries)), ["guard", "baker", "firefighter"],
                Close(Place.Hills, Mood.Night, Pip(-560, Pose.Climb, 1), Friend("👩🏻‍🚒", 60, Pose.Cheer, .98f), Friend("🐈", 560, Pose.Cheer, 1.4f))),
            Lost("Who comes home when we have breakfast?", "fisherman", "The net belongs to the fisherman.", Place.Beach, Mood.Evening,
                Pic("net", -560, -60, 480), ["fisherman", "cleaner", "police officer"],
                View(new(Place.Beach, Mood.Evening), 1.45f, 0, 60, Pip(-330, Pose.Cheer, 1.25f, -120).Meant(), Pic("net", -250, -110, 820), Friend("grandpa", 500, Pose.Laugh, 1.2f))),
            Lost("Who makes it shine before nine?", "cleaner", "The cleaner does that.", Place.Classroom, Mood.Evening,
                AsOne(SideBySide(4, 190).Select((x, i) => Pic("📄", -590 + x, i % 2 == 0 ? -290 : -200, 210))), ["astronomer", "cleaner", "lorry driver"],
                View(new(Place.Classroom, Mood.Evening), 1.45f, 0, 60, Pip(-380, Pose.Sweep, 1.35f), Friend("mum", 330, Pose.Sweep, 1.15f), Pic("✨", 0, 330, 230).Floating().Comes(.3f))),
            Lost("Who sits in front and flies to London?", "pilot", "The pilot flies the plane.", Place.Airport, Mood.Night,
                Pic("scenery/plane", -480, -60, 800).Floating(), ["nurse", "fisherman", "pilot"],
                Close(Place.Hills, Mood.Night, AsOne(Pip(-250, Pose.Cheer, .75f, 40).Meant(), Pic("scenery/plane", 0, 0, 1000).Floating()).At(-330, -100).Moves(-200, 40, .3f, 2), Friend("👨🏻‍✈️", 760, Pose.Run, .98f).Walks(560, .1f).Feels(Feeling.Worried))),
            Lost("Who stands in the middle and waves?", "police officer", "The police officer shows the cars the way.", Place.Street, Mood.Night,
                AsOne(Pic("🚗", -700, -190, 430), Pic("🚙", -330, -230, 380)), ["police officer", "baker", "cleaner"],
                Close(Place.Street, Mood.Night, Pic("🚗", -640, -130, 560), Friend("👮🏻", 0, Pose.Refuse, .98f), Pip(350, Pose.Refuse, .9f), Pic("🚙", 740, -130, 520))),
        ];
        (string Voice, string Line)[] said =
        [
            ("grandpa", "My croissants! There were three of them."), ("grandma", "That isn't Mars. It's Pip!"), ("mum", "Forty doors, and one dinosaur is awake."), ("dad", "Oh no! My poor lorry."), ("mum", "Shh. The baby is asleep now."),
            ("mum", "I've got you, little cat!"), ("grandpa", "What a big fish! Oh, it's Pip."), ("mum", "Two brooms are faster than one."), ("dad", "Wait for me! I'm the pilot!"), ("dad", "Stop! First the chick, then the cars."),
        ];
        // Pip says this after each right answer, following the worker's own line.
        const string thanks = "Can I help, too?";
        // Each reply has exactly one line and one clip, since C7_L21_V8 reads lines[0] and
        // clips[0]. Both come from the same entry of said, the clip in that worker's voice.
        var part = new C7_L21_V8 { r_str = thanks, r_clip = Spoken(thanks, "pip"), replies = [.. said.Select(s => new Reply { lines = [s.Line], clips = [Spoken(s.Line, s.Voice)] })] };
        var scene = By(part, () => AskOnPages(Place.Night, "pip", lost));
        // The pages get their common parent while the scene is built, so this can't move above the
        // line before. The part shows the child whose number is that of the question and hides the
        // rest, and Lacks complains unless there are as many children as problems.
        part.img = lost[0].Page.Parent;
        // The picture for the end goes in together with the scene and the part. Pip follows the
        // dough in the list, at the same x of 60, so he lies on it and not behind it.
        return WithCounter(scene, part, Night(Place.Kitchen,
            Oven(-660, 480), Pic("dough", 60, -220, 760), Friend("pip", 60, Pose.Sleep, .95f, -60), Pic("💤", 330, 230, 200).Floating(),
            Friend(BakerHead, 500, Pose.Hush, .75f), Worker(GuardHead, 800, Pose.Hush, .88f)))
            .Ends("owl", "Shh! Pip is asleep at last.");
    }
}

/*
 * Builds three scenes of the lesson: V2 asks for the word that a text lacks, V3 has words typed,
 * pushed together or tapped, and V4 has things found in a picture. V2 and V4 only describe pages
 * and leave the asking to AskOnPages. V3 wires a C9_L18_V3 part: keyboard and machine write into
 * one field, the button beside it hands the text in, and the part compares it with the answer. Its
 * lists are joined by position, so their order has to agree.
 */
namespace Kestova.Camps;

// Fox's machine joins whatever falls into it.
public sealed partial class C9_L18
{
    /// <summary>
    /// The word that is asked for stands in square brackets, and the next string lists three
    /// others, divided by commas. The picture before the word is one node, so AsOne binds it where
    /// it has several pieces; what the word brings follows as separate arguments.
    /// </summary>
    public Node V2()
    {
        // All four start at 60, 0 and fly into an arc: x runs from -260 to 400, and y is 240, 280,
        // 280, 240, since i * 2 - 3 gives -3, -1, 1, 3. The handbag is listed after them and so
        // covers their start.
        static Node Inside() => AsOne(new[] { "🔑", "🍬", "🧦", "🪥" }.Select((thing, i) => Pic(thing, 60, 0, 230).Moves(-260 + i * 220, 300 - Math.Abs(i * 2 - 3) * 20, .3f + i * .2f, .6f)));
        return AskOnPages(Place.Library, "pip",
            ToRead("Gold and fish! Put them together, and you get a [goldfish].", "snowman, teapot, raincoat", "My goldfish has read all my books through the glass.", new(Place.Library), 1.4f,
                AsOne(Table(-200, -400, 1250, 250), Pic(Gold, -500, 40, 400), Pic("🐟", 60, 50, 480)), Pic("📚", -640, -190, 430), Pic(Goldfish, -60, -50, 760), Pic("👓", -70, -120, 240).Comes(.6f)),
            ToRead("Mei is getting wet! Rain and coat make a [raincoat].", "sunflower, football, moonlight", "<by=mei>My raincoat is wet, and I'm not. That's the idea!", new(Place.Street, Mood.Rain), 1.3f,
                Friend("mei", -230, Pose.Shoulders, 1.3f, Feet).Feels(Feeling.Sad), Friend("mei", -230, Pose.Cheer, 1.3f, Feet).Dressed("#FFC93C", "#FFC93C"), Pic("💦", -640, -130, 230), Pic("💦", 180, -130, 230)),
            ToRead("A whole cake is too much. What's a cake in a cup? A [cupcake]!", "butterfly, doorbell, handbag", "A cupcake is a cake for one, or half a bite for Bear.", new(Place.Kitchen), 1.5f,
                AsOne(Friend("bear", -560, Pose.Think, 1.2f, Feet), Pic("🎂", -90, -150, 400), Pic("☕", 290, -190, 280)), Friend("bear", -230, Pose.Eat, 1.3f, Feet, Cupcake).Feels(Feeling.Yummy), Pic("crumbs", 180, -320, 300).Comes(.5f)),
            ToRead("Mum is carrying everything in her hands. She needs a [handbag].", "sandcastle, snowball, toothbrush", "What's in Mum's handbag? Ask next week!", new(Place.Market), 1.3f,
                Friend("mum", -230, Pose.Carry, 1.25f, Feet, "📚"), Friend("mum", -600, Pose.Shrug, 1.1f, Feet), Inside(), Pic(Handbag, 60, -130, 560)),
            ToRead("The lamp is off, but Owl can still read. There's [moonlight].", "sunshine, toothpaste, popcorn", "<by=owl>In the moonlight even my shadow looks sleepy.", new(Place.Hills, Mood.Night), 1.2f,
                AsOne(Pic("scenery/street lamp", -660, -60, 760), Friend("owl", -230, Pose.Read, 1.35f, Feet)), Pic("soft light", 100, 200, 1300), Pic("🌕", 200, 230, 480).Comes(.1f),
                Friend("owl", -430, Pose.SitOnTheGround, 1.3f, Feet).Feels(Feeling.Asleep), Pic("💤", -130, 330, 190).Comes(.5f)));
    }

    static Node Large(Place place, Mood hour, string word, params IEnumerable<IPiece?> with) => View(place, hour, 1.4f, 0, 60, [.. with, Sign(word, 0, 440, 84)]);

    /// <summary>
    /// Six words are written first, then four questions are answered by tapping. C9_L18_V3 fixes
    /// this: its Typed is 6, and Lacks complains unless Rows has exactly six children and at least
    /// one question is left for the cards. A seventh line needs a new Typed, too.
    /// </summary>
    public Node V3()
    {
        // Two words that belong together, one that doesn't, who waits for what they make, and what comes of it.
        (string First, string Second, Place Place, Mood Hour, (string Word, Sprite Look)[] Words, Node Waits, Node Then)[] lines =
        [
            ("Push two words into the machine!", "Snow and man make …", Place.Snow, Mood.Day, [("man", "🧍🏻‍♂️"), ("fish", "🐟"), ("snow", "❄️")],
                Waiting("fox", Pose.Shoulders).Trembles(), AsOne(Pic("⛄", 130, -60, 780), Friend("fox", -560, Pose.Hug, 1.2f, Feet).FacingRight().Feels(Feeling.Happy))),
            ("Brr, rain!", "It's a coat, but not for the sun.", Place.Street, Mood.Rain, [("cheese", "🧀"), ("rain", "🌧️"), ("coat", "🧥")],
                Waiting("fox", Pose.Head).Feels(Feeling.Sad), AsOne(Pic("puddle", 60, -360, 900), Friend("fox", 60, Pose.Dance, 1.25f, Feet).Dressed("#FFC93C", "#FFC93C"))),
            ("Bear is hungry.", "It's a cake in a cup.", Place.Kitchen, Mood.Day, [("cup", "☕"), ("cake", "🍰"), ("sock", "🧦")],
                Waiting("bear", Pose.Mouth).Feels(Feeling.Hungry), AsOne(Pic(Cupcake, 330, -60, 720), Friend("bear", -430, Pose.Eat, 1.3f, Feet, Cupcake).Feels(Feeling.Yummy))),
            ("The cat wants a friend.", "It's as yellow as gold, and it swims.", Place.LivingRoom, Mood.Day, [("fish", "🐟"), ("gold", Gold), ("bear", "🧸")],
                Waiting("🐈", Pose.Sit), AsOne(Pic(Goldfish, 260, -60, 720), Friend("🐈", -460, Pose.Cheer, 1.3f, Feet))),
            ("Mum has too much to carry.", "A bag for your hand is a …", Place.Market, Mood.Day, [("snail", "🐌"), ("bag", "🛍️"), ("hand", "✋🏻")],
                Waiting("mum", Pose.Carry, "📚").Feels(Feeling.Effort), AsOne(Pic(Handbag, 330, -80, 700), Friend("mum", -430, Pose.Cheer, 1.25f, Feet))),
            ("Owl wants to read, but it's dark.", "Light from the moon is …", Place.Hills, Mood.Night, [("light", "💡"), ("moon", "🌙"), ("cow", "🐄")],
                Waiting("owl", Pose.Read), AsOne(Pic("soft light", 330, 130, 1500), Pic("🌕", 330, 60, 620), Friend("owl", -430, Pose.Read, 1.35f, Feet))),
        ];
        // Entry i is what the two fitting words of lines[i] make, joined with nothing between:
        // rain and coat give made[1], raincoat. It serves as the answer, as the word that the
        // machine waits for and as the sign on the result.
        string[] made = ["snowman", "raincoat", "cupcake", "goldfish", "handbag", "moonlight"];
        (string Line, string Word)[] asked =
        [
            ("Who is afraid of the oven?", "snowman"),
            ("What has a cherry for a hat?", "cupcake"),
            ("Who flew away with the bread?", "butterfly"),
            ("Who swam in Bear's tea?", "goldfish"),
        ];
        // It belongs to nobody yet.
        var bread = Pic("🍞", -20, -225, 210);
        // Each looks as it did before when the next question comes.
        Node[] things =
        [
            Playing("butterfly", -700, 60, 420, 470,
                Pic("🦋", -700, 60, 330),
                new Node("taken") { With = { new Instead { of = bread } } },
                AsOne(Pic("🍞", -700, 90, 190), Pic("🦋", -700, 215, 210)).Moves(215, 260, .1f, 1.2f)),
            Playing("snowman", -250, 130, 380, 470,
                Pic("⛄", -250, 40, 430),
                Pill("puddle", -250, -130, 430, 70, "#9FD8F7"), Pic("🎩", -250, -60, 200), Pic("🥕", -120, -100, 130), Pic("🔥", -250, 260, 230).Leaves(1.2f)),
            Playing("goldfish", 220, 60, 370, 400,
                Pic(Goldfish, 220, 20, 380),
                Pic("🐠", 220, 110, 260).Moves(220, 400, .1f, .4f).Moves(220, 180, .6f, .4f), Pic("🍵", 220, -10, 360)),
            Playing("cupcake", 690, 60, 370, 400,
                Pic(Cupcake, 690, 20, 370),
                Pic(Cupcake, 690, 20, 370), Pic("🍒", 690, 520, 190).Moves(690, 235, .1f, .5f)),
        ];
        // They stand at the front of the table.
        foreach (var thing in things) (thing.Position, thing.Zoom) = (new(thing.Position.X, thing.Position.Y * 1.15f - 120), 1.15f);
        // The index is the reply that ClickWrong is given: for typed words, 0 means a line that
        // hasn't its turn, and 1 a wrong word on the right line. A wrong card gets 0, but Lacks
        // demands two texts and two clips for each question.
        string[] typed = ["Look at the number!", "Nearly. Put both words together!"], tapped = ["No, the machine says: ping, try again!", ""];
        // Typed words come before taps in both lists, because questionNum counts through both and
        // is compared with Typed. Cards are found by name instead, so the things can stand in an
        // order of their own: cupcake is the second answer to tap, but the fourth thing.
        var part = new C9_L18_V3
        {
            problems = [.. made.Select(word => Ask("", word)), .. asked.Select(a => Ask("", a.Word))],
            questions =
            [
                .. lines.Select(l => new QuestionModel
                {
                    _questionText = [l.First, l.Second],
                    _questionAudio = Spoken($"{l.First} {l.Second}"),
                    _wrongText = typed,
                    _wrongAudio = Spoken(typed),
                }),
                .. asked.Select(a => new QuestionModel
                {
                    _questionText = [a.Line],
                    _questionAudio = Spoken(a.Line),
                    _wrongText = tapped,
                    _wrongAudio = [Spoken(tapped[0]), null],
                }),
            ],
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = things,
        };
        // Behind each line waits what its word means.
        var results = WithEachQuestion(lines.Select((l, i) => Large(l.Place, l.Hour, made[i], l.Then)));
        // The part finds Rows and Cards by name. A row's place among its siblings is compared with
        // questionNum to decide which field can be written on, so rows must keep the order of the
        // questions. The results lie under them and come to light when ClickedRight hides a solved
        // row.
        return On(Place.Laboratory, Scene(part,
            results,
            Named("Rows", AsOne([new TurnsWithQuestions(), .. lines.Select((l, i) => Row(i, made[i], l.Place, l.Hour, l.Words, l.Waits))])),
            Later(Named("Cards", AsOne(
            [
                new Instead { of = results },
                View(Place.Kitchen, 1.3f, 0, 40),
                Box(0, -300, 2000, 60, 16, "#D9A26C", "#B97B4B"),
                Box(0, -450, 2000, 260, 0, "#B97B4B", "#8A5A3C"),
                bread,
                .. things,
            ])))));

        // Shrinks whoever is larger than 1, so that a role of size 1.5 gets .9 / 1.5 = .6. Max
        // keeps the small ones at .9 instead of enlarging them.
        static Node Waiting(string who, Pose pose, Sprite? holds = null) => Friend(who, -750, pose, .9f / MathF.Max(1, Role.Of(who).Size), -390, holds);

        // Words beside the machine, and the paper that it writes on.
        static Node Row(int number, string word, Place place, Mood hour, (string Word, Sprite Look)[] words, Node waits)
        {
            var line = TypingLine(out var field, 430, -270, 620, 12);
            var funnel = Group("funnel", -200, 290, 0, 0);
            // Push joins names in the order of pushing: snow, then man is handed in as snowman,
            // but man, then snow makes mansnow and runs Mix. Mix gives the last two children of
            // Mixed the looks of the pushed words, the first below and the second above, so both
            // pictures must stay at the end, after the lights.
            var pushed = new PushedWords
            {
                Line = field,
                Word = word,
                Funnel = funnel,
                Mixed = Later(AsOne(Pic("soft light", -200, 30, 1000), Pic("soft light", -200, 30, 900), Pic(words[0].Look, -200, -130, 440), Pic(words[1].Look, -200, 170, 340)))
            };
            // The name must be the bare number, since buttonCallBack parses it. Push and Mix reach
            // for word[0], so the picture has to be the first child of its panel, and Mix puts it
            // back to 0, 46, the place it is given here. The last sign is the row's own, for
            // ClickWrong to flash.
            var row = Group($"{number}", 0, 0, World.Width, World.Height,
                View(place, hour, 1.4f, 0, 60, waits, Pic(Machine, -200, -40, 760)),
                funnel,
                Group("words", 0, 0, 0, 0, [pushed, .. words.Select((w, i) => Panel(w.Word, 195 + i * 286, 130, 272, 400, Color.White,
                    Pic(w.Look, 0, 46, 240), Text(w.Word, 70, 0, -140, 260, weight: 800), WrongSign(190)).Calls(pushed.Push))]),
                pushed.Mixed,
                line,
                WrongSign(190));
            var send = RoundButton("send", "check", 820, -270, 92, Color.Green);
            // Can only be set now: the button needs the row, the row holds the machine, and the
            // machine needs the button to hand in its word.
            pushed.Send = send.Add(new C_Btn_Sel_C9_L18_V3 { s_parent = row });
            row.Add(send);
            // TaskOnClick hands in inputText and doesn't read the field, so each change must be
            // passed on, also when Push sets the text.
            field.Changed.Add(pushed.Send.OnChangeInputValue);
            // OnEnter ignores the text it is given and hands in inputText, so it counts on Changed
            // having come first.
            field.Submitted.Add(pushed.Send.OnEnter);
            return row;
        }
    }

    // The machine has worked all night. Whoever needs what it made finds silly things beside it.
    public Node V4()
    {
        const float left = -620, middle = 0, right = 620, size = 540;
        // The answer in Finds has to be the name of a spot on its page. The picture repeats the
        // spot's x and height, so both must be moved together.
        static Node Made(string name, Sprite look, float x) => Spot(name, x, -110, size, size, Pic(look, x, -110, size));
        // Of what the machine has made, not all is nonsense.
        static QuestionPage Finds(string line, string answer, string reply, Node page, Node then, params Sprite[] others) => new QuestionPage(line, answer, page, reply).Or(others).Then(then);
        // The raincoat to be found is the plain picture, not the constant Raincoat, which has Pip
        // in it. Grandma's five things rise to 190, 260, 330, 260 and 190, each .1 after the one
        // before, from behind the bag that is listed after them.
        return AskOnPages(Place.LivingRoom, "rabbit",
            Finds("Its house is round and made of glass.", "goldfish", "Splash! It wants to see me, too.",
                Close(Place.LivingRoom, Made("goldfish", Goldfish, middle), Made("toothcake", Toothcake, right)),
                Close(Place.LivingRoom, Pic(Goldfish, -230, -60, 780).Wobbles(6, .1f).Wobbles(6, .9f), Friend("rabbit", 480, Pose.Mouth, 1.25f, -400).Feels(Feeling.Surprised),
                    Pic("💦", 130, 330, 260)), "🫖", "⛄"),
            Finds("It hangs at the door and waits for clouds.", "raincoat", "Now the puddles can come!",
                Close(Place.Room, Mood.Rain, Made("teasock", Teasock, left), Made("raincoat", "raincoat", middle)),
                Close(Place.Garden, Mood.Rain, Friend("pip", -330, Pose.Cheer, 1.45f, -400).Dressed("#FFC93C", "#FFC93C"), Friend("mouse", 520, Pose.Dance, 1.3f, -400).Dressed("#FFC93C", "#FFC93C")), Handbag, "🌻"),
            Finds("You can eat it in three bites. Bear needs one.", "cupcake", "Gone! Was it good, Bear?",
                Close(Place.Kitchen, Made("cupcake", Cupcake, left), Made("sunball", Sunball, middle)),
                Close(Place.Kitchen, Friend("bear", 0, Pose.SitOnTheGround, 1.75f, -400).Feels(Feeling.Yummy), Pic("crumbs", 610, -300, 380)), "🎂", "🫖"),
            Finds("Grandma's glasses, keys and sweets are in it.", "handbag", "Everything is here. Would you like a sweet?",
                Close(Place.Market, Made("snowfish", Snowfish, left), Made("handbag", Handbag, right)),
                Close(Place.Market, [Friend("grandma", -460, Pose.Cheer, 1.25f, -400),
                    .. new Sprite[] { "👓", "🔑", "🍬", "🧦", "🧀" }.Select((thing, i) => Pic(thing, 330, 0, 230).Moves(-20 + i * 180, 330 - Math.Abs(i - 2) * 70, .1f + i * .1f, .6f)), Pic(Handbag, 330, -130, 600)]), "🫖", "⚽"),
            Finds("It's bright, but the sun is asleep.", "moonlight", "Shh! Owl is on the last page.",
                Close(Place.Bedroom, Made("sun", "☀️", left), Made("moonlight", Moonlight, middle)),
                Close(Place.Bedroom, Mood.Night, Pic(Moonlight, 330, 80, 860), Pic("soft light", 100, -60, 1500), Friend("owl", -300, Pose.Read, 1.5f, -400)), "🌈", "🌻"));
    }
}

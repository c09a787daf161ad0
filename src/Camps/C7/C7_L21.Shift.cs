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

    static Node Chosen(string who, float x, params IEnumerable<IPiece?> found) => Spot(who, x, -80, 310, 500, Crew(who, x), found);

    static Node Pip(float x, Pose pose, float size = .9f, float y = Ground) => Friend("pip", x, pose, size, y);

    public Node V4()
    {
        QuestionPage[] asked =
        [
            new("Who snores at noon?", "baker", Page(Place.Park,
                Pip(-640, Pose.Drum),
                Chosen("guard", -170),
                Chosen("lorry driver", 210),
                Chosen("baker", 700, Friend(BakerHead, 670, Pose.SleepInBed, .9f), Pic("💤", 560, 330, 220).Comes(.4f))),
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

    public Node V5()
    {
        (string Name, string Voice, string Reply, string[] Lines)[] riddles =
        [
            ("baker", "grandpa", "A warm roll for you!", ["My hands are white, and my oven is red.", "I start work when you dream."]),
            ("guard", "mum", "Click! All the doors are shut.", ["I walk and walk, but I never go far.", "I say good night to every door."]),
            ("lorry driver", "dad", "Honk, honk! Take one.", ["I sit all night, and I still see ten towns.", "There are twenty tonnes of apples behind me."]),
            ("astronomer", "grandma", "Nine million and one …", ["I need a dark sky.", "I count, and I never finish."]),
            ("nurse", "mum", "Sleep well. You're better already.", ["I walk on soft shoes.", "I bring water and a smile."]),
            ("taxi driver", "dad", "Here we are. Have a good trip!", ["\"To the station, please!\"", "My car is yellow, and it waits in the rain."]),
        ];
        const string who = "Who is it?";
        // Behind each window there is somebody's shadow. Then the light goes on, and Pip is there, too.
        Node[][] windows =
        [
            [Shadow("guard", -570), Shadow("baker", 0, Pic("🥐", -160, -200, 170).Comes(.3f)), Shadow("lorry driver", 570)],
            [Shadow("guard", -570, Pic("🗝️", -410, 240, 150).Comes(.3f)), Shadow("astronomer", 0), Shadow("taxi driver", 570)],
            [Shadow("nurse", -570), Shadow("baker", 0), Shadow("lorry driver", 570, Pic("🍎", 560, 260, 130).Comes(.3f), Pic("🍎", 690, 250, 130).Comes(.5f))],
            [Shadow("taxi driver", -570), Shadow("astronomer", 0, Pic("⭐", -130, 260, 150).Comes(.3f), Pic("⭐", 130, 200, 190).Comes(.6f)), Shadow("guard", 570)],
            [Shadow("lorry driver", -570), Shadow("baker", 0), Shadow("nurse", 570, Pic("🥛", 440, -190, 160).Comes(.3f))],
            [Shadow("taxi driver", -570, Pic("🧳", -710, -200, 160).Comes(.3f)), Shadow("nurse", 0), Shadow("astronomer", 570)],
        ];
        Color[] walls = ["#7C6BB0", "#4F7FB5", "#A8627F", "#5B8F86", "#8A6FA8", "#B0785A"];
        var part = new C7_L21_V5 { who_str = who, who_clip = Spoken(who), data = [.. riddles.Select(r => new C7_L21_V5_Data { strs = r.Lines, clips = Spoken(r.Lines) })] };
        var scene = By(part, () => AskOnPages(Place.Night, "owl",
            [.. riddles.Select((r, i) => new QuestionPage(who, r.Name, Night(Place.Street, [Box(0, 80, 2000, 1000, 0, walls[i], walls[i].Darker(.25f)), Box(0, -460, 2000, 130, 0, "#4A4A6E"), .. windows[i]]), r.Reply))]));
        foreach (var (card, r) in part.cards.Zip(riddles)) card._rightaudio = Spoken(r.Reply, r.Voice);
        return scene;
    }

    static Node Shadow(string who, float x, params Node[] found)
    {
        Node Window(Color light, params IEnumerable<IPiece?> there) => AsOne(
            Box(x, 30, 510, 640, 26, "#FFFFFF", "#D8CDE8"),
            Group("pane", x, 30, 450, 580, new Mask { Radius = 16 }, Box(0, 0, 450, 580, 0, light, light.Darker(.12f)), AsOne(there)),
            Box(x, -300, 550, 40, 16, "#FFFFFF", "#C9BEDC"));
        Sprite seen = who is "nurse" ? NurseAtWork : who == "taxi driver" ? TaxiDriver : PictureOf(who);
        return Spot(who, x, 30, 510, 640,
            Window("#F2C66A", Pic(seen, 0, -60, 450).Floating().Lit("#2E2550")),
            [Window("#FFF3C4", Pic(seen, 0, -60, 450).Floating(), Friend("pip", 150, Pose.Cheer, .42f, -300)), .. found.Select(f => f.Floating())]);
    }

    public Node V7()
    {
        (string Worker, Node Waits, Node Starts, string Time, string Line, string Reply)[] shifts =
        [
            ("baker", Crew("baker", 0, Pose.Stand), Crew("baker", 0, Pose.Cheer), "3:00", "The baker is at work at three, before all the birds.", "The first bread is ready at five."),
            ("guard", Crew("guard", 0, Pose.Stand), Crew("guard", 0), "9:45", "The guard starts at a quarter to ten.", "Her torch has new batteries."),
            ("lorry driver", Friend(DriverHead, 0), Pic(Driver, 10, -90, 400), "4:20", "The lorry driver leaves at twenty past four.", "No traffic, only foxes."),
            ("astronomer", Friend(AstronomerHead, 0), Crew("astronomer", 60), "11:30", "The astronomer begins at half past eleven.", "Now it's really dark."),
            ("postman", Friend("👨🏻‍🦱", 0).Dressed("#FFC93C", "#3D5A98"), Friend("👨🏻‍🦱", 0, Pose.Hold, holds: "✉️").Dressed("#FFC93C", "#3D5A98"), "5:50", "The postman gets up at five. At ten to six he's at work.", "He knows every dog by name."),
            ("teacher", Friend("owl", 0, size: 1.1f), Friend("owl", 0, Pose.Read, 1.1f), "7:10", "The teacher opens the classroom at ten past seven.", "Owl likes it quiet first."),
            ("cook", Friend("👩🏻‍🍳", 0, size: .9f), Friend("👩🏻‍🍳", 60, Pose.Cook, .9f), "2:15", "The cook comes at a quarter past two.", "Dinner for eighty people!"),
            ("singer", Friend("👩🏻‍🎤", 0), Friend("👩🏻‍🎤", 0, Pose.Sing), "8:00", "The singer sings at eight o'clock.", "And she sleeps till noon."),
        ];
        const float step = 470, clock = 210;
        int[] mixed = [2, 0, 3, 1];
        float[] places = [.. SideBySide(4, step)];
        var part = new C7_L21_V7 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.problems = [.. shifts.Select(s => Ask(s.Line, $"{s.Time},{s.Worker}"))];
        part.dragItems = [.. shifts.Select(s => new Card { _identifier = s.Time, _sprite = $"clock {s.Time}" })];
        part.dragItemList = [.. shifts.Select(s => DragCard(s.Time, clock, clock, $"clock {s.Time}"))];
        part.slotItems = [.. shifts.Select(s => new Card { _identifier = s.Worker, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) })];
        // Whose turn it is has light over the door.
        part.p_objs = [.. shifts.Select((s, i) => Group(s.Worker, places[i % 4], 90, step, 640, Later("right", Box(-60, 20, 300, 560, 26, "#FFE58A"))))];
        part.slotItemList = [.. shifts.Select((s, i) =>
        {
            var waits = Door(s.Waits);
            return Group(s.Worker, places[i % 4], 90, step - 10, 640,
                new Shape { Color = Color.Clear },
                waits,
                AsOne(Oval(134, 170, clock, clock, "#7FB8EC", "#4F8FD0"), Oval(134, 170, clock * .84f, clock * .84f, "#FFFFFF", "#E3EDF7"), AsOne(Enumerable.Range(0, 12).Select(hour => MathF.SinCos(hour * MathF.PI / 6)).Select(at => Oval(134 + at.Sin * clock * .34f, 170 + at.Cos * clock * .34f, 12, 12, "#9FB6D0")))),
                Later(s.Time, AsOne(new Instead { of = waits }, Door(s.Starts), Pic($"clock {s.Time}", 134, 170, clock + 16))));
        })];
        Color[] walls = ["#6C78B8", "#A3698F", "#5C93A6", "#B0805E"];
        part.q_obs = [.. Enumerable.Range(0, 2).Select(board => Later(Page(new Backdrop(Place.Street, board == 0 ? Mood.Night : Mood.Evening),
        [
            .. places.Select((x, i) => Box(x, 130, step, 900, 0, walls[(i + board) % 4], walls[(i + board) % 4].Darker(.2f))),
            .. part.p_objs.Skip(board * 4).Take(4),
            .. part.slotItemList.Skip(board * 4).Take(4),
            // Pip goes round with them, until she is tired at last.
            board == 0 ? Friend("pip", -800, Pose.Cheer, .48f, -385) : Friend("pip", -790, Pose.SitOnTheGround, .5f, -385).Feels(Feeling.Asleep),
            .. part.dragItemList.Skip(board * 4).Take(4).Select((card, i) => Home(card, SideBySide(4, 260).ElementAt(mixed[i]), -266)),
        ])))];
        return On(Place.Street, Scene(part, part.q_obs));

        static Node Door(Node who) => Group("doorway", -60, 10, 260, 520, new Mask { Radius = 20 }, Box(0, 0, 260, 520, 0, "#FFE9B0", "#F0C878"), Group("who", 0, 0, 0, 0, who).Sized(.72f));
    }

    public Node V8()
    {
        Node bread = AsOne(SideBySide(3, 230).Select(x => Pic("🥐", -560 + x, -60, 270))), tube = Pic("🔭", -500, -60, 640), dinosaur = Friend("🦕", -480, Pose.Sleep, 1.2f), flat = Pic("🚚", -500, -110, 720).Turned(-5),
            baby = Friend("👶🏻", -520, Pose.SleepInBed, 1).Feels(Feeling.Cries), cat = Friend("🐈", -500, Pose.Sit, .8f, 150).Feels(Feeling.Cries), net = Pic("net", -530, -60, 460),
            rubbish = AsOne(SideBySide(4, 200).Select((x, i) => Pic("📄", -560 + x, i % 2 == 0 ? -290 : -200, 210))), plane = Pic("🛩️", -450, -60, 820), cars = AsOne(Pic("🚗", -640, -190, 430), Pic("🚙", -230, -230, 400));
        // The astronomer sees her very near.
        var large = Group("seen", -520, 20, 680, 680, new Mask { Radius = 340 }, Box(0, 0, 680, 680, 0, "#1B2357", "#37408A"), Pic("⭐", -190, 200, 130), Friend("pip", 0, Pose.Cheer, 1.3f, -480));
        (string Line, string Answer, string Wrong, Node Page)[] lost =
        [
            ("Mmm! Whose are they?", "baker", "They're still warm. The baker needs them!", Night(Place.Kitchen,
                Table(-560, Ground, 800, 230), bread,
                Chosen("baker", 70, new Instead { of = bread }, Crew("baker", 70, Pose.Shrug), Pip(-560, Pose.Eat, 1, -150)), Chosen("pilot", 440), Chosen("police officer", 800))),
            ("Careful, that's for stars!", "astronomer", "The astronomer looks at stars with it.", Night(Place.Hills,
                tube,
                Chosen("astronomer", 70, Crew("astronomer", 70), new Instead { of = tube }, large), Chosen("cleaner", 440), Chosen("nurse", 800))),
            ("Who must shut forty doors?", "guard", "The guard has all the keys.", Night(Place.Museum,
                dinosaur,
                Chosen("firefighter", 70), Chosen("fisherman", 440), Chosen("guard", 800, Crew("guard", 800, Pose.Cheer), new Instead { of = dinosaur }, Friend("🦕", -480, Pose.Cheer, 1.1f), Pip(-150, Pose.Dance, .7f)))),
            ("One tyre is flat. Whose lorry is it?", "lorry driver", "It's a lorry, so it's the lorry driver.", Night(Place.Street,
                flat, Pic("flat-tyre", -260, -300, 230),
                Chosen("baker", 70), Chosen("lorry driver", 440, Friend(DriverHead, 440, Pose.Head, .82f).Feels(Feeling.Sad), Pip(-430, Pose.Cheer, .5f, 110)), Chosen("pilot", 800))),
            ("Who looks after her till morning?", "nurse", "In a hospital that's the nurse.", Night(Place.Hospital,
                baby,
                Chosen("astronomer", 70), Chosen("nurse", 440, Crew("nurse", 440, Pose.Hush), new Instead { of = baby }, Friend("👶🏻", -520, Pose.SleepInBed, 1), Pip(-620, Pose.Sing, .5f, -115)), Chosen("lorry driver", 800))),
            ("Who has the long ladder?", "firefighter", "The firefighter brings her down.", Night(Place.Hills,
                Pic("🏠", -500, -120, 620), cat,
                Chosen("guard", 70), Chosen("baker", 440), Chosen("firefighter", 800, new Instead { of = cat }, Pic("🪜", -160, -30, 720).Floating().Comes(.1f), Friend("👩🏻‍🚒", -190, Pose.Hold, .7f, -20, "🐈").Meant(), Pip(-500, Pose.Cheer, .5f, 140)))),
            ("Who comes home when we have breakfast?", "fisherman", "The net belongs to the fisherman.", Page(new Backdrop(Place.Beach, Mood.Evening),
                net,
                Chosen("fisherman", 70, new Instead { of = net }, Crew("fisherman", 70, Pose.Laugh), Pip(-620, Pose.Cheer, .9f, -90).Meant(), Pic("net", -530, -130, 620)), Chosen("cleaner", 440), Chosen("police officer", 800))),
            ("Who makes it shine before nine?", "cleaner", "The cleaner does that.", Page(new Backdrop(Place.Classroom, Mood.Evening),
                rubbish,
                Chosen("astronomer", 70), Chosen("cleaner", 440, new Instead { of = rubbish }, Friend("mum", 440, Pose.Sweep, .82f), Pip(-500, Pose.Sweep, 1.1f)), Chosen("lorry driver", 800))),
            ("Who sits in front and flies to London?", "pilot", "The pilot flies the plane.", Night(Place.Airport,
                plane,
                Chosen("nurse", 70), Chosen("fisherman", 440), Chosen("pilot", 800, new Instead { of = plane }, AsOne(Pic("🛩️", -450, -60, 820), Pip(-450, Pose.Sit, .5f, 60)).Moves(300, 300, .3f, 4), Friend("👨🏻‍✈️", 800, Pose.Run, .78f)))),
            ("Who stands in the middle and waves?", "police officer", "The police officer shows the cars the way.", Night(Place.Street,
                cars,
                Chosen("police officer", 70, new Instead { of = cars }, Friend("👮🏻", 0, Pose.Refuse, .78f), Pic("🚗", -660, -190, 430), Pip(-290, Pose.Refuse, .7f)), Chosen("baker", 440), Chosen("cleaner", 800))),
        ];
        (string Voice, string Line)[] said =
        [
            ("grandpa", "My croissants! There were three of them."), ("grandma", "That isn't Mars. It's Pip!"), ("mum", "Forty doors, and one dinosaur is awake."), ("dad", "Oh no! My poor lorry."), ("mum", "Shh. The baby is asleep now."),
            ("mum", "I've got you, little cat!"), ("grandpa", "What a big fish! Oh, it's Pip."), ("mum", "Two brooms are faster than one."), ("dad", "Wait for me! I'm the pilot!"), ("dad", "Stop! First the chick, then the cars."),
        ];
        const string thanks = "Can I help, too?";
        var part = new C7_L21_V8 { r_str = thanks, r_clip = Spoken(thanks, "pip"), replies = [.. said.Select(s => new Reply { lines = [s.Line], clips = [Spoken(s.Line, s.Voice)] })] };
        var scene = By(part, () => AskOnPages(Place.Night, "pip", [.. lost.Select(l => new QuestionPage(l.Line, l.Answer, l.Page) { Wrong = l.Wrong })]));
        part.img = lost[0].Page.Parent;
        return WithCounter(scene, part, Night(Place.Kitchen,
            Oven(-660, 480), Pic("dough", 60, -220, 760), Friend("pip", 60, Pose.Sleep, .95f, -60), Pic("💤", 330, 230, 200).Floating(),
            Friend(BakerHead, 500, Pose.Hush, .75f), Worker(GuardHead, 800, Pose.Hush, .88f)))
            .Ends("owl", "Shh! Pip is asleep at last.");
    }
}

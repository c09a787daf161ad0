using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody has plans, and nobody wants to go.
public sealed partial class C12_L24
{
    public Node V5()
    {
        Node stand = AsOne(Box(-460, -290, 22, 330, 8, "#8A93A8"), Oval(-460, -440, 190, 40, "#5E6780"), Pic("🎤", -460, -60, 220).Floating()),
            pip = Friend("pip", -720, Pose.Head, 1.3f, -400).Feels(Feeling.Worried), owl = Friend("owl", 700, Pose.Ears, 1.2f, -400);
        // Things that talk have a face.
        static Node Talks(Sprite thing, float x, float y, float size, float up = 0) => AsOne(Pic(thing, x, y, size), Face(x, y + up));
        static Node Talking(string name, Sprite thing, float x, float y, float size, float up = 0) => Spot(name, x, y, size, size, Talks(thing, x, y, size, up));
        (string Who, QuestionPage Page)[] asked =
        [
            ("mouse", new QuestionPage("I'm long, and Pip is going to read me aloud. Who am I?", "speech",
                View(Place.Theatre, 1.3f, Mood.Night, pip, stand, Talking("ball", "⚽", -150, -210, 330),
                    Spot("speech", 270, -140, 480, 500, Talks("📜", 270, -130, 500, 60),
                        View(Place.Theatre, 1.2f, Mood.Night, Friend("pip", -740, Pose.Hold, 1.3f, -400).Feels(Feeling.Surprised), Talks("⚽", -270, -250, 300), Talks("🧦", 290, -230, 340, 40),
                            Band(up => $"M -640 {170 - up} C -480 {170 - up} -430 {-130 - up} -260 {-130 - up} C -90 {-130 - up} -100 {170 - up} 20 {170 - up} C 140 {170 - up} 130 {-130 - up} 300 {-130 - up} C 470 {-130 - up} 460 {100 - up} 700 {100 - up}"),
                            Talks("📜", 730, -130, 460, 60))),
                    Talking("sock", "🧦", 730, -190, 380, 40)),
                "I told you that I'm long!").CoveredByItsAnswer()),
            ("bear", new("We're holding each other so tightly! Where does Fox end?", "hug",
                View(Place.Party, 1.2f, Mood.Night, Spot("dance", -500, -40, 640, 680, AsOne(Friend("rabbit", -660, Pose.Dance, .95f, -400), Friend("jun", -330, Pose.Dance, 1, -400))),
                    Spot("hug", 360, -40, 760, 700, Together("fox", Pose.Hug, "bear", 360, 1.15f, -400), Together("fox", Pose.Hug, "bear", 360, 1.2f, -400), Pic("❤️", 360, 380, 230).Floating().Comes(.2f), Late(860, .8f))), "Five more minutes, please.")),
            ("fox", new("I'm a memory of last summer, and I'm hanging on the wall.", "memory",
                View(Place.LivingRoom, 1.4f, Mood.Night, Friend("panda", -680, Pose.Listen, 1.1f, -400).FacingRight(),
                    Spot("memory", 60, 120, 640, 460, Framed(Diving, 60, 120, 640, 440), Framed(Surfaced, 60, 120, 760, 540), Pic("💦", 330, -230, 330).Floating().Comes(.3f)),
                    Talking("clock", "⏰", 640, -180, 380, -20)),
                "You can almost hear the splash.")),
            ("mouse", new("I'm a certificate, and I have a gold star. Please don't fold me!", "certificate",
                View(Place.Library, 1.2f, Mood.Evening, owl, Talking("boat", "paper boat", -740, -190, 380, -30),
                    Spot("certificate", -230, -130, 540, 480, Talks(Certificate, -230, -120, 560, 60), new Instead { of = owl }, Friend("owl", -230, Pose.Hold, 1.45f, -400, Certificate).Feels(Feeling.Proud),
                        Pic("✨", 130, 230, 230).Floating().Comes(.2f)),
                    Talking("hat", "paper-hat", 270, -190, 350, -20)),
                "Careful, the star is still warm.")),
            ("snail", new("I've reached the top step. It took me a year, but what a success!", "success",
                View(Place.Hills, 1.2f, Mood.Evening, Spot("sofa", -560, -120, 620, 440, AsOne(Pic("scenery/sofa", -560, -230, 600).Floating(), Friend("panda", -560, Pose.Sit, 1.05f, -400).Feels(Feeling.Asleep))),
                    Spot("success", 380, -20, 860, 740, AsOne(Steps(), Friend("snail", 620, Pose.Stand, 1.1f, 60)), Steps(), Friend("snail", 620, Pose.Cheer, 1.2f, 60),
                        Pic("🚩", 400, 100, 330).Mirrored().Comes(.1f), Pic("🌟", 740, 430, 190).Floating().Comes(.4f))), "And the view is wonderful!")),
        ];
        var part = new LookThenTap();
        var quiz = AskOnPages(part, Place.Party, "owl", [.. asked.Select(a => a.Page)]);
        foreach (var (problem, a) in part.problems.Zip(asked))
        {
            problem._questionAudio = Spoken(a.Page.Line, a.Who);
            problem._extraAudio = Spoken(a.Page.Reply!, a.Who);
        }
        return quiz;

        static Node Face(float x, float y) => AsOne(
            [.. new[] { -42, 42 }.SelectMany(side => new[] { Oval(x + side * 1.7f, y - 34, 44, 28, "#FF8FA3B0"), Oval(x + side, y, 36, 50, "#3B2A33"), Oval(x + side - 6, y + 11, 13, 16, Color.White) }),
                Stroke("M -24 0 Q 0 30 24 0", 9, "#3B2A33").At(x, y - 36)]);

        static Node Steps() => AsOne(Enumerable.Range(0, 4).Select(i => Box(60 + i * 190, -400 + (i + 1) * 57.5f, 200, (i + 1) * 115, 10, "#8FC8F5", "#4F98DC")));
    }

    public Node V6()
    {
        (string Who, string Line, Node Page)[] plans =
        [
            ("mei", "What are you going to do next?", View(Place.Garden, 1.2f, Mood.Day, [Friend("mei", -660, Pose.Hold, 1.1f, -400, "🎤"), .. new[] { "fox", "bear", "mouse", "rabbit" }.Select((f, i) => Friend(f, -240 + i * 300, Pose.Think, .95f, -400))])),
            ("fox happy", "I've learnt so much! I'm going to dive from a very small bridge.", View(Place.River, 1.3f, Mood.Day, Friend("fox", -60, Pose.Cheer, 1.3f, -400, wears: "🥽"), Friend("🦆", 560, Pose.Cheer, 1, -400))),
            ("bear proud", "I'm going to open a bakery with Panda.", View(Place.Kitchen, 1.4f, Mood.Day, Friend("bear", -200, Pose.Cook, 1.2f, -400, wears: "cooks-hat"), Pic("🍞", 420, -200, 420))),
            ("panda hungry", "I'm going to eat there.", View(Place.Kitchen, 1.8f, Mood.Day, Friend("panda", -60, Pose.Eat, 1.35f, -400, "🥐"), Pic("crumbs", 360, -340, 260).Floating())),
            ("mouse proud", "I'm going to visit Amina, and then Mars.", View(Place.Space, 1.2f, Mood.Day, Friend("mouse", -360, Pose.Hold, 1.8f, -400, "🗺️"), Pic("🌍", 200, 160, 360).Floating(), Pic("Mars", 640, 260, 330).Floating())),
            ("rabbit happy", "I'm going to learn the trumpet.", View(Place.Street, 1.3f, Mood.Evening, Friend("rabbit", -260, Pose.PlayTheTrumpet, 1.1f, -400), Friend("jun", 520, Pose.Ears, 1.1f, -400))),
            ("owl cries", "I'm going to miss you all.", View(Place.Garden, 1.6f, Mood.Evening, Friend("owl", -160, Pose.Cry, 1.4f, -400), Late(640, 1.1f))),
        ];
        // Two of them are right, and show at once what they are going to do.
        static Node May(string who, float x, params IEnumerable<IPiece?> does) => Waits(Friend(who, x, Pose.Stand, who == "mouse" ? 1.45f : 1, -400), who, x, does);
        static Node Waits(Node waits, string who, float x, params IEnumerable<IPiece?> does) => Group("holder", 0, 0, 0, 0, Spot(who, x, -40, 420, 700, waits, does.Any() ? does : [Friend(who, x, Pose.Shrug, who == "mouse" ? 1.45f : 1, -400)]));
        const float a = -690, b = -230, c = 230, d = 690;
        (string Line, string Answer, string Told, Node There, Node[] Who)[] asked =
        [
            ("Who'll smell of fresh bread?", "bear,panda", "One bakes it, and one makes it disappear.", View(Place.Kitchen, 1.2f, Mood.Day),
                [May("bear", a, Friend("bear", a, Pose.Hold, 1, -400, "🍞", "cooks-hat")), May("fox", b), May("panda", c, Friend("panda", c, Pose.Eat, 1, -400, "🍞")), May("owl", d)]),
            ("Who's going to leave the ground?", "fox,mouse", "One for a second, and one for a year.", View(Place.River, 1.2f, Mood.Day),
                [May("rabbit", a), May("fox", b, Friend("fox", b, Pose.Jump, 1, -400, wears: "🥽")), May("bear", c),
                    May("mouse", d, InSpace(Friend("mouse", d, Pose.Wave, 1.1f, -150).Meant(), 1.1f).Moves(0, 120, .1f, 1.2f), Pic("🚀", d, -290, 330).Turned(45).Moves(d, -180, .1f, 1.2f))]),
            ("Who's going to visit Mars, and who'll wave until she's gone?", "mouse,owl", "I've packed you a scarf and a second scarf.", View(Place.Hills, 1.2f, Mood.Evening, Pic("Mars", 0, 380, 230).Floating()),
                [May("mouse", a, InSpace(Friend("mouse", a, Pose.Hold, 1.45f, -400, "🧳"), 1.45f)), May("panda", b), May("rabbit", c), May("owl", d, Friend("owl", d, Pose.Wave, 1, -400).Feels(Feeling.Sad), Pic("🧣", d - 200, -300, 200))]),
            ("Who'll wake the street with music, and who'll ask for pancakes then?", "rabbit,panda", "He'll clap with his mouth full.", View(Place.Street, 1.2f, Mood.Day),
                [May("bear", a), May("rabbit", b, Friend("rabbit", b, Pose.PlayTheTrumpet, 1, -400)), May("owl", c),
                    Waits(AsOne(Friend("panda", d, Pose.Hold, 1, -400), Pic("🍽️", d, -200, 260).Floating()), "panda", d, Friend("panda", d, Pose.Eat, 1, -400, "🥞"))]),
        ];
        var part = new C12_L24_V6
        {
            talks = [.. plans.Select(p => Turn((p.Who, p.Line)))],
            problems = [.. asked.Select(q => AskAndReply(q.Line, q.Answer, q.Told))],
        };
        foreach (var spot in asked.SelectMany(q => q.Who).Select(holder => holder.Children[0])) spot.Calls(part.OnButtonClick);
        return On(Place.Garden, Scene(part,
        [
            .. plans.Select((p, i) => i == 0 ? p.Page : Later(p.Page)),
            Later("QuizPanel", new Node { With = { asked.Select(q => Later(q.There)) } }.Fill()),
            Later("ButtonPanel", WithEachQuestion(asked.Select(q => Group("friends", 0, 0, 0, 0, q.Who)))),
        ]));
    }

    public Node V7()
    {
        static Node Station(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Station, zoom, hour, with);
        return AskOnPages(new C12_L24_V7(), Place.Station, "pip", [.. new QuestionPage[]
        {
            new("You want to hear her laugh today.", "phone", View(Place.Bedroom, 1.3f, Mood.Evening, Friend("pip", -600, Pose.Listen, 1.3f, -400), Other("letter", "💌", -80, -190, 370),
                Spot("phone", "📞", 350, -160, 420,
                    _ => View(Place.Bedroom, 1.7f, Mood.Evening, Friend("pip", -520, Pose.Phone, 1.35f, -400),
                        Framed(View(Place.Hills, 1.6f, Mood.Day, Friend(Amina.Head, 0, Pose.Laugh, 1.5f, -400)), 330, 90, 1080, 700))),
                Other("balloon", "🎈", 770, -100, 380)), "Hello? Yes! She's laughing already.") { Wrong = "Which one has a voice?" },
            new("You have time, a pen and a good snail.", "letter", View(Place.Garden, 1.2f, Mood.Day, Other("phone", "📞", -720, -170, 400), Friend("pip", 280, Pose.Write, 1.25f, -400), Friend("snail", 740, Pose.Stand, 1.35f, -400),
                Spot("letter", "💌", -230, -170, 430,
                    _ => View(Place.Hills, 1.4f, Mood.Evening,
                        AsOne(Friend("snail", 0, size: 2.1f, y: -400),
                            Pic("💌", 130, 170, 280).Floating()).Moves(-200, 0, .1f, 2)))), "It'll be there before your next birthday.") { Wrong = "Snail is waiting for it." },
            new("The wind takes it, and you don't know who'll get it.", "balloon", View(Place.Hills, 1.2f, Mood.Evening, Other("phone", "📞", -700, -190, 360), Other("cake", "🍰", -270, -190, 360), Friend("pip", 640, Pose.PointUp, 1.25f, -400), Pic("🌬️", -640, 230, 300).Mirrored().Floating(),
                Spot("balloon", "🎈", 220, 60, 520,
                    _ => View(Place.Space, 1.2f, Mood.Day, Pic("🌍", -300, -60, 860).Floating(),
                        AsOne(Pic("🎈", 500, 160, 560).Floating(),
                            Pic("💌", 470, -220, 260).Floating()).Bobs(0, 60, .1f, .9f)))), "Hello, world! That's how it all began.") { Wrong = "Remember our very first morning!" },
            new("You need a real hug. Pack your things and go!", "visit", Station(1.4f, Mood.Night, Friend("pip", -90, Pose.Stand, 1.4f, -400).Feels(Feeling.Sad), Other("letter", "💌", 350, -180, 370), Other("phone", "📞", 750, -170, 370),
                Spot("visit", -600, -130, 500, 560, Pic("🧳", -600, -130, 540),
                    Station(1.9f, Mood.Evening, Together("pip", Pose.Hug, Amina.Head, 0, 1.4f, -400), Pic("🧳", 620, -220, 400),
                        Pic("❤️", -520, 230, 300).Floating()))), "Some things don't fit into an envelope.") { Wrong = "Try to hug a telephone!" },
        }.Select(asked => asked.CoveredByItsAnswer())])
            .LooksFirst(
                ([("pip worried", "What are we going to do next? How shall we keep in touch?")], Station(1.3f, Mood.Day, Pic("bench", -300, -220, 620), Friend("pip", -300, Pose.Sit, 1.1f, -320), Friend(Amina.Head, 420, Pose.Think, 1.2f, -400))),
                ([(Amina.Head, "Call me! I'm awake when you're asleep.")], View(Place.Hills, 1.4f, Mood.Night, Friend(Amina.Head, -160, Pose.Phone, 1.35f, -400), Pic("🌙", 460, 230, 330).Floating())),
                ([("snail proud", "Write letters. I'll carry them.")], Station(1.6f, Mood.Day, Friend("snail", -60, size: 2, y: -400), Pic("💌", 560, -90, 230).Floating(), Pic("👜", 560, -250, 340))),
                ([("bear happy", "Let's keep in touch by balloon. My head is ready!")], Station(1.2f, Mood.Evening, Friend("bear", -120, Pose.PointUp, 1.15f, -400, wears: "⛑️"), Pic("🎈", 420, 160, 460).Floating())))
            .WithAmina();
    }

    public Node V9()
    {
        static Node Two(string left, string right, Pose pose, float x, float size = 1) => AsOne(Friend(left, x - 150, pose, size, -400), Friend(right, x + 150, pose, size, -400));
        // A boat, and somebody in it.
        static Node Aboard(Node who) => Deep(who, Cut("M -420 -110 L 420 -110 Q 360 110 240 110 L -240 110 Q -360 110 -420 -110 Z", 20, "#D98B4C", "#A9652F").At(0, -130));
        Node cries = Friend("panda", 700, Pose.Cry, 1, -400);
        Node fox = Friend("fox", -620, Pose.Beg, 1.1f, -400), mei = AsOne(Friend("mei", -560, Pose.Stand, 1.25f, -400).Feels(Feeling.Asleep), Views.Thinks("⛱️", -130, 270, 420)),
            snail = Friend("snail", -620, Pose.Stand, 1.6f, -400);
        static Node Busy(string who, float x, Pose pose, Sprite with) => Spot(who, x, -40, 480, 720, Friend(who, x, pose, who == "mouse" ? 1.45f : 1.1f, -400, with));
        static Node Eats(string who, float x, Sprite food) => Busy(who, x, Pose.Eat, food);
        static Node Shows(string who, float x, Sprite thing) => Busy(who, x, Pose.Hold, thing);
        return Closing(AskOnPages(Place.Meadow, "mouse", [.. new QuestionPage[]
        {
            new("It's made of paper, it has a gold star, and it's for Fox.", "certificate",
                View(Place.Classroom, 1.3f, Mood.Day, fox, Other("letter", "💌", -120, -190, 350),
                    Spot("certificate", Certificate, 320, -150, 460,
                        _ => View(Place.Classroom, 1.8f, Mood.Day, Friend("fox", -60, Pose.Hold, 1.45f, -400, Certificate).Feels(Feeling.Proud), Pic("🎉", 560, -90, 480).Floating(),
                            Friend("bear", -680, Pose.Clap, 1.1f, -400))),
                    Other("cake", "🍰", 750, -190, 340)),
                "Your certificate says: you did it!"),
            new("You shut your eyes, and it's summer again. What do you do?", "remember",
                View(Place.Snow, 1.3f, Mood.Evening,
                    Spot("remember", -430, -10, 640, 760, mei, View(Place.Beach, 1.4f, Mood.Day, Friend("mei", -300, Pose.Eat, 1.4f, -400, "🍦").Wears(Clothes.Bathing), Pic("⛱️", 400, 0, 860))),
                    Spot("run", 600, -40, 460, 680, Friend("jun", 600, Pose.Run, 1.1f, -400))),
                "I remember you, too."),
            new("It's an old picture, and you can smell the sea in it.", "memory",
                View(Place.LivingRoom, 1.3f, Mood.Evening,
                    Spot("memory", -330, 100, 760, 500, Framed(Aboard(Friend("bear", 0, Pose.Fish, 1, -120)), -330, 100, 760, 480),
                        Aboard(AsOne(Pic("splash", -640, -110, 560).Floating(), Friend("bear", -330, Pose.Fall, 1.05f, -170).Meant()))),
                    Other("television", "📺", 500, -160, 420)),
                "Splash! There he goes again."),
            new("Pip has lost her speech. Who's eating it?", "speech",
                View(Place.Party, 1.2f, Mood.Day, Eats("bear", -640, "🍰"), Spot("speech", 0, -40, 480, 720, Friend("panda", 0, Pose.Eat, 1.2f, -400, "📜"),
                    View(Place.Party, 1.8f, Mood.Evening, Friend("pip", -360, Pose.Hold, 1.5f, -400, "🎤"), Pic("❤️", 380, -20, 720).Floating())), Eats("rabbit", 640, "🍦")),
                "Never mind! It came from her heart."),
            new("You need four arms for it.", "hug",
                View(Place.Garden, 1.2f, Mood.Day, Spot("wave", -520, -40, 500, 700, Friend("jun", -520, Pose.Wave, 1.1f, -400)),
                    Spot("hug", 330, -40, 760, 700, Two("mei", "panda", Pose.Beckon, 330),
                        View(Place.Garden, 1.7f, Mood.Day, Together("mei", Pose.Hug, "panda", -160, 1.35f, -400), Friend("snail", 620, Pose.Cheer, 1.3f, -400)))),
                "Everybody needs a hug, even Snail."),
            new("Write, call, wave, come back!", "keep in touch",
                View(Place.Station, 1.2f, Mood.Evening,
                    Spot("keep in touch", -330, -40, 900, 700, AsOne(Friend("pip", -620, Pose.Phone, 1.1f, -400), Friend("mouse", -130, Pose.Hold, 1.5f, -400, "💌")),
                        Friend("pip", -620, Pose.Phone, 1.1f, -400), Friend("mouse", -130, Pose.Wave, 1.5f, -400), Pic("💌", -130, 60, 200).Floating().Moves(-560, 330, .1f, 1)),
                    Spot("sleep", 560, -160, 560, 440, Friend("bear", 560, Pose.Sleep, 1, -400))),
                "Promise? Promise!"),
            new("Nine times Snail was last. Today she has won this!", "success",
                View(Place.Hills, 1.3f, Mood.Day, snail, Other("broken", "broken-chair", 0, -150, 470),
                    Spot("success", "🏆", 560, -110, 580,
                        _ => View(Place.Hills, 1.5f, Mood.Evening, Pic("🏆", 0, -140, 660), Friend("snail", 0, Pose.Cheer, 1, 130).Floating(),
                            Friend("fox", -600, Pose.Clap, 1.15f, -400), Friend("mouse", 600, Pose.Cheer, 1.5f, -400)))),
                "Success tastes best with friends."),
            new("\"I've learnt so much!\" Who can show it, with a gold star?", "certificate",
                View(Place.Library, 1.2f, Mood.Evening, Shows("mouse", -640, "🎁"), Shows("mei", 0, "🪁"),
                    Spot("certificate", 640, -40, 480, 720, Friend("jun", 640, Pose.Hold, 1.1f, -400, Certificate),
                        View(Place.Library, 1.7f, Mood.Day, Friend("jun", -330, Pose.Hold, 1.4f, -400, Certificate).Feels(Feeling.Proud), Pic("📚", 400, -90, 680)))),
                "Your certificate says: you did it!"),
            new("Do you remember when Fox dived? It hangs in a frame.", "memory",
                View(Place.Bedroom, 1.3f, Mood.Evening, Spot("duck", -480, 60, 680, 460, Framed(Duck, -480, 60, 660, 440), Framed(Duck, -480, 60, 660, 440)),
                    Spot("memory", 420, 60, 780, 480, Framed(Diving, 420, 60, 760, 460), Surfaced)),
                "Splash! There he goes again."),
            new("What are you going to do next? Come here, everybody!", "hug",
                View(Place.Meadow, 1.1f, Mood.Night, Spot("hug", -160, -30, 1100, 700, AsOne(Two("fox", "bear", Pose.Beckon, -460, .95f), Two("pip", "owl", Pose.Beckon, 160, .95f)),
                    Together("fox", Pose.Hug, "bear", -460, 1, -400), Together("pip", Pose.Hug, "owl", 130, 1, -400), Pic("❤️", -160, 360, 260).Floating().Comes(.2f),
                    new Instead { of = cries }, Friend("panda", 560, Pose.Hug, .95f, -400).FacingRight(),
                    Friend("snail", 790, Pose.Cheer, 1, -400)), Spot("cry", 700, -40, 400, 660, cries)), "Everybody needs a hug, even Snail."),
        }.Select(asked => asked.CoveredByItsAnswer())]), Grows.Rocket)
            .Ends("mouse", "Three, two, one! Is everybody here?")
            .Farewell(Goodbye);
    }
}

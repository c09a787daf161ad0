using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody has plans, and nobody wants to go.
public sealed partial class C12_L24
{
    public Node V5()
    {
        Node stand = AsOne(Box(-330, -290, 22, 330, 8, "#8A93A8"), Oval(-330, -440, 190, 40, "#5E6780"), Pic("🎤", -330, -60, 260).Floating()),
            pip = Friend("pip", -660, Pose.Knees, 1.6f, -400).Feels(Feeling.Scared).Trembles(), panda = Friend("panda", -620, Pose.Explain, 1.1f, -400),
            owl = Friend("owl", -620, Pose.Beg, 1.15f, -400);
        (string Who, QuestionPage Page)[] asked =
        [
            ("pip", new("I'm shaking behind a microphone. My speech is in my other pocket!", "speech",
                View(Place.Theatre, 1.3f, Mood.Night, pip, stand, Stroke("M 0 0 Q 30 30 0 60 T 0 120", 12, "#FFFFFF").At(-890, 60),
                    Stroke("M 0 0 Q 30 30 0 60 T 0 120", 12, "#FFFFFF").At(-440, 160), Other("ball", "⚽", -60, -230, 290),
                    Spot("speech", "📜", 330, -160, 430, speech => speech.Leaves(.1f), new Instead { of = pip }, Friend("pip", -660, Pose.Eat, 1.6f, -400, "🍪"),
                        Pic("crumbs", 320, -330, 330).Comes(.1f)),
                    Other("sock", "🧦", 740, -190, 340)),
                "Found it! No, that's a biscuit.")),
            ("bear", new("We're holding each other so tightly that nobody can see where Fox ends.", "hug",
                View(Place.Party, 1.2f, Mood.Night, Spot("dance", -500, -40, 640, 680, AsOne(Friend("rabbit", -660, Pose.Dance, .95f, -400), Friend("jun", -330, Pose.Dance, 1, -400))),
                    Spot("hug", 360, -40, 760, 700, Together("fox", Pose.Hug, "bear", 360, 1.15f, -400), Together("fox", Pose.Hug, "bear", 360, 1.2f, -400), Pic("❤️", 360, 380, 230).Floating().Comes(.2f), Late(860, .8f))), "Five more minutes, please.")),
            ("panda", new("I'm a memory of last summer, and I'm hanging on the wall.", "memory",
                View(Place.LivingRoom, 1.4f, Mood.Night, panda,
                    Spot("memory", 60, 120, 640, 460, Framed(Diving, 60, 120, 640, 440), Framed(Surfaced, 60, 120, 760, 540), Pic("💦", 330, -230, 330).Floating().Comes(.3f)),
                    Other("clock", "⏰", 640, -180, 360)),
                "You can almost hear the splash.")),
            ("owl", new("I'm a certificate, and I have a gold star. Please don't fold me!", "certificate",
                View(Place.Classroom, 1.3f, Mood.Evening, owl, Other("boat", "paper boat", -80, -190, 360),
                    Spot("certificate", Certificate, 370, -150, 480, paper => paper.Leaves(.1f), new Instead { of = owl }, Friend("owl", -620, Pose.Hold, 1.15f, -400, Certificate),
                        Pic("✨", -400, 230, 230).Floating().Comes(.2f)),
                    Other("hat", "paper-hat", 790, -190, 330)),
                "Careful, the star is still warm.")),
            ("snail", new("I've reached the top step. It took me a year, but what a success!", "success",
                View(Place.Hills, 1.2f, Mood.Evening, Spot("sofa", -560, -120, 620, 440, AsOne(Pic("scenery/sofa", -560, -230, 600).Floating(), Friend("panda", -560, Pose.Sleep, .8f, -130))),
                    Spot("success", 380, -20, 860, 740, AsOne(Steps(), Friend("snail", 620, Pose.Stand, 1.1f, 60)), Steps(), Friend("snail", 620, Pose.Cheer, 1.2f, 60),
                        Pic("🚩", 330, 230, 330).Floating().Comes(.1f), Pic("🌟", 740, 430, 190).Floating().Comes(.4f))), "And the view is wonderful!")),
        ];
        var part = new LookThenTap();
        var quiz = AskOnPages(part, Place.Party, "owl", [.. asked.Select(a => a.Page)]);
        foreach (var (problem, a) in part.problems.Zip(asked))
        {
            problem._questionAudio = Spoken(a.Page.Line, a.Who);
            problem._extraAudio = Spoken(a.Page.Reply!, a.Who);
        }
        return quiz;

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
            new("You have time, a pen and a good snail.", "letter", View(Place.Garden, 1.2f, Mood.Day, Other("phone", "📞", -790, -190, 310), Other("boot", "👢", -470, -190, 310), Friend("pip", 280, Pose.Write, 1.25f, -400), Friend("snail", 740, Pose.Stand, 1.35f, -400),
                Spot("letter", "💌", -130, -180, 370,
                    _ => View(Place.Hills, 1.4f, Mood.Evening,
                        AsOne(Friend("snail", 0, size: 2.1f, y: -400),
                            Pic("💌", 130, 170, 280).Floating()).Moves(-200, 0, .1f, 2)))), "It'll be there before your next birthday.") { Wrong = "Snail is waiting for it." },
            new("The wind takes it, and you don't know who'll get it.", "balloon", View(Place.Hills, 1.2f, Mood.Evening, Other("phone", "📞", -700, -190, 360), Other("cake", "🍰", -270, -190, 360), Friend("pip", 640, Pose.PointUp, 1.25f, -400), Pic("🌬️", -640, 230, 300).Mirrored().Floating(),
                Spot("balloon", "🎈", 220, 60, 520,
                    _ => View(Place.Space, 1.2f, Mood.Day, Pic("🌍", -300, -60, 860).Floating(),
                        AsOne(Pic("🎈", 500, 160, 560).Floating(),
                            Pic("💌", 470, -220, 260).Floating()).Bobs(0, 60, .1f, .9f)))), "Hello, world! That's how it all began.") { Wrong = "Remember our very first morning!" },
            new("You need a real hug. Pack your things and go!", "visit", Station(1.4f, Mood.Night, Friend("pip", -640, Pose.Stand, 1.25f, -400).Feels(Feeling.Sad), Other("letter", "💌", -110, -180, 370), Other("phone", "📞", 270, -170, 370),
                Spot("visit", 680, -180, 400, 460, Pic("🧳", 680, -180, 430),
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
        Node fox = Friend("fox", -620, Pose.Beg, 1.1f, -400), mei = Friend("mei", -560, Pose.Eyes, 1.15f, -400), pip = Friend("pip", -620, Pose.Head, 1.15f, -400),
            snail = Friend("snail", -600, Pose.Stand, 1.2f, -400), jun = Friend("jun", -620, Pose.Think, 1.1f, -400);
        return Closing(AskOnPages(Place.Meadow, "mouse", [.. new QuestionPage[]
        {
            new("It has a gold star, and nobody can take away what it says.", "certificate",
                View(Place.Classroom, 1.3f, Mood.Day, fox, Other("letter", "💌", -120, -190, 350),
                    Spot("certificate", Certificate, 320, -150, 460,
                        _ => View(Place.Classroom, 1.8f, Mood.Day, Friend("fox", -60, Pose.Hold, 1.45f, -400, Certificate).Feels(Feeling.Proud), Pic("🎉", 560, -90, 480).Floating(),
                            Friend("bear", -680, Pose.Clap, 1.1f, -400))),
                    Other("cake", "🍰", 750, -190, 340)),
                "Your certificate says: you did it!"),
            new("You shut your eyes, and it's summer again. What do you do?", "remember",
                View(Place.Snow, 1.3f, Mood.Evening,
                    Spot("remember", -460, -40, 560, 700, mei, View(Place.Beach, 1.4f, Mood.Day, Friend("mei", -300, Pose.Eat, 1.4f, -400, "🍦").Wears(Clothes.Bathing), Pic("⛱️", 400, 0, 860))),
                    Spot("run", 600, -40, 460, 680, Friend("jun", 600, Pose.Run, 1.1f, -400))),
                "I remember you, too."),
            new("It's an old picture, and you can smell the sea in it.", "memory",
                View(Place.LivingRoom, 1.3f, Mood.Evening,
                    Spot("memory", -330, 100, 760, 500, Framed(Aboard(Friend("bear", 0, Pose.Fish, 1.2f, -150)), -330, 100, 760, 480),
                        Aboard(AsOne(Pic("splash", -640, -110, 560).Floating(), Friend("bear", -330, Pose.Fall, 1.05f, -170).Meant()))),
                    Other("television", "📺", 500, -160, 420)),
                "Splash! There he goes again."),
            new("Pip lost hers, and it was the best one of all.", "speech",
                View(Place.Party, 1.4f, Mood.Day, pip, Other("umbrella", "☂️", -110, -160, 400),
                    Spot("speech", "📜", 330, -160, 430, _ => View(Place.Party, 1.8f, Mood.Evening, Friend("pip", -360, Pose.Hold, 1.5f, -400, "🎤"), Pic("❤️", 380, -20, 720).Floating())),
                    Other("tooth", "🦷", 750, -190, 320)),
                "It came from her heart."),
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
            new("You tried nine times, and the tenth time it worked!", "success",
                View(Place.Hills, 1.3f, Mood.Day, snail, Other("broken", "broken-chair", -60, -170, 400),
                    Spot("success", "🏆", 390, -140, 460,
                        _ => View(Place.Hills, 1.5f, Mood.Evening, Pic("🏆", 0, -140, 660), Friend("snail", 0, Pose.Cheer, 1, 130).Floating(),
                            Friend("fox", -600, Pose.Clap, 1.15f, -400), Friend("mouse", 600, Pose.Cheer, 1.5f, -400))),
                    Other("bed", "🛏️", 790, -190, 320)),
                "Success tastes best with friends."),
            new("\"I've learnt so much!\" Where is it written down, with a ribbon?", "certificate",
                View(Place.Library, 1.3f, Mood.Evening, jun, Other("present", "🎁", -90, -170, 390),
                    Spot("certificate", Certificate, 350, -150, 460,
                        _ => View(Place.Library, 1.7f, Mood.Day, Friend("jun", -330, Pose.Hold, 1.4f, -400, Certificate).Feels(Feeling.Proud), Pic("📚", 400, -90, 680))),
                    Other("kite", "🪁", 770, -160, 360)),
                "Your certificate says: you did it!"),
            new("Do you remember when Fox dived? It hangs in a frame.", "memory",
                View(Place.Bedroom, 1.3f, Mood.Evening, Spot("duck", -480, 60, 680, 460, Framed(Duck, -480, 60, 660, 440), Framed(Duck, -480, 60, 660, 440)),
                    Spot("memory", 420, 60, 780, 480, Framed(Diving, 420, 60, 760, 460), Surfaced)),
                "Splash! There he goes again."),
            new("What are you going to do next? First of all, this: come here, everybody!", "hug",
                View(Place.Meadow, 1.1f, Mood.Night, Spot("hug", -160, -30, 1100, 700, AsOne(Two("fox", "bear", Pose.Beckon, -460, .95f), Two("pip", "owl", Pose.Beckon, 160, .95f)),
                    Together("fox", Pose.Hug, "bear", -460, 1, -400), Together("pip", Pose.Hug, "owl", 130, 1, -400), Pic("❤️", -160, 360, 260).Floating().Comes(.2f),
                    new Instead { of = cries }, Friend("panda", 560, Pose.Hug, .95f, -400).FacingRight(),
                    Friend("snail", 790, Pose.Cheer, 1, -400)), Spot("cry", 700, -40, 400, 660, cries)), "Everybody needs a hug, even Snail."),
        }.Select(asked => asked.CoveredByItsAnswer())]), Grows.Rocket)
            .Ends("mouse", "Three, two, one! Is everybody here?")
            .Farewell(Goodbye);
    }
}

using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;
using static Kestova.Camps.SleepyDragon;

namespace Kestova.Camps;

/// <summary>Only Pip comes to the rehearsal, so she plays everybody. There was strawberry jam on the timetable.</summary>
public sealed class C10_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Rehearsal day", "🎬");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Theatre,
        Place.Castle,
        Place.Classroom,
        Place.Theatre,
        Place.Street,
        Place.Sea,
        Place.Room,
        Place.Theatre,
    ];

    public override string[] Hosts => ["owl", "owl", "owl", "owl", "owl", "panda", "owl", "mei", "jun"];

    public override Word[] Words =>
    [
        new("rehearsal", Rehearsal, "At a rehearsal we may make mistakes.", "We act, but there's no audience yet. What is it?"),
        new("actor", Actor, "An actor can be a king on Monday and a tree on Tuesday.", "Fox puts on a crown and speaks loudly. What is he?"),
        new("timetable", Timetable, "The timetable tells you when to come.", "It has lots of times on it, and today it has no jam."),
        new("entrance", Entrance, "We go in through the entrance.", "The audience comes through here. Where is it?"),
        new("bright", Bright, "The bright light follows the king.", "You need sunglasses. What's the lamp like?"),
        new("silent", Silent, "The theatre is silent before the play.", "You can hear a feather fall. What's the room like?"),
    ];

    public override Phrase[] Phrases => ["When are we going to practise the song?", "At half past three.", "Louder, please!"];

    public override Phrase[] Tale => ["Everybody comes to the rehearsal at a different time.", ("In the end Pip plays all the parts alone.", "rehearsal")];

    const string Rehearsal = "rehearsal", Actor = "actor with a crown", Timetable = "timetable",
        Entrance = "entrance with an arrow", Silent = "silent mouse", Bright = "spotlight", Dirty = "shirt with paint on it",
        Eyes = "eyes in the dark", Long = "long name", Short = "short nap";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Eyes, () => [Flat("night", 0, 0, 580, 580, "#141B3D", 60), Pic("👀", 0, 20, 260)]);
        Sprite.Paint(Long, () => [Pic(Crown, 0, 150, 260), Strip(590, "Foxolololo")]);
        Sprite.Paint(Short, () => [Pic("💤", 0, 150, 240), Strip(150, "Zz")]);
        Sprite.Paint(Rehearsal, () =>
        [
            Flat("stage", 0, -220, 590, 130, "#C98E5C", 30),
            Friend("mei", -180, Pose.Read, .72f, -230, wears: Crown),
            Friend("bear", 20, Pose.Read, .68f, -230, wears: "cooks-hat"),
            Friend("jun", 200, Pose.Read, .7f, -230),
        ]);
        Sprite.Paint(Actor, () => [Pill("light", 0, 0, 590, 590, "#FFF0A8"), Friend("fox", 40, Pose.Bow, 1, -270, wears: Crown)]);
        Sprite.Paint(Timetable, () =>
        [
            Flat("edge", 0, 0, 500, 590, "#24406B", 40),
            Flat("paper", 0, 0, 460, 550, "#FFFDF5", 30),
            .. SideBySide(4, 128).SelectMany((y, i) => new[]
            {
                Pic(new[] { "🕒", "🕞", "🕓", "🕔" }[3 - i], -150, y, 112),
                Flat("line", 60, y + 18, 240, 22, "#8CA0C4", 11),
                Flat("line", 30, y - 20, 180, 22, "#C9D3E6", 11),
            }),
        ]);
        Sprite.Paint(Entrance, () => [Pic("🚪", 90, 0, 560), Pic("shape arrow #57C568", -180, -20, 270)]);
        Sprite.Paint(Dirty, () =>
        [
            Pic("t-shirt-plain", 0, 0, 590),
            Pill("paint", -40, 60, 170, 120, "#7A5133"),
            Pill("paint", 70, -60, 130, 150, "#9B6BD6"),
            Pill("paint", -70, -140, 110, 90, "#3FAE5A"),
            Pill("paint", 60, 150, 70, 70, "#7A5133"),
        ]);
        Sprite.Paint(Silent, () => [Friend("mouse", 0, Pose.Mouth, 1.75f, -290)]);
    }

    static Node Tailed(float x, Pose pose, float size) => Group("dragon",
        x, 0, 0, 0,
        Pic(Tail, 210 * size, -220, 300 * size),
        Friend("pip", 0, pose, size));

    static Node Strip(float width, string text) => Flat("strip", 0, -120, width, 180, "#FFF3D6", 30).With(Text(text, 92, 0, 0, width, weight: 800));

    public Node V1() => MovingTales.Of(new C10_L09_V1(), new Backdrop(Place.Theatre),
        [
            Pic("🚪", -830, -110, 480),
            Pic(Timetable, 800, -10, 330),
            Flat("stage", 0, -350, 900, 60, "#D9A56E", 20),
        ],
        new(
            [("owl happy", "Today is our rehearsal! It starts at three o'clock.")],
            0, 1,
            Clock(3, 0, 0, 200, 330),
            Friend("owl", -330, Pose.Point, 1.15f)),
        new(
            [("pip happy", "I'm here! Where are the other actors?")],
            -620, 1.45f,
            Friend("pip", -830, Pose.Run, .95f).FacingRight().Moves(-430, Ground, .2f, 1.2f)),
        new(
            [("owl worried", "I wrote the time on the timetable, but nobody is coming.")],
            620, 1.45f,
            Friend("owl", 480, Pose.Point, .9f).FacingRight()),
        new([("pip friendly", "When are we going to practise the song?"), ("owl", "At half past three. That's now!")], 0, 1.2f,
            Clock(3, 30, 0, 230, 260),
            Friend("pip", -240, Pose.Stand, 1),
            Friend("owl", 260, Pose.PointUp, 1)),
        new(
            [("pip sings", "Sleep, little dragon, sleep!"), ("owl", "Louder, please!")],
            60, 1.35f,
            Friend("pip", -150, Pose.Sing, 1),
            Friend("owl", 330, Pose.Listen, .95f)),
        new([("pip shouts", "I'm the king! Wake up, dragon!")], -100, 1.5f, Friend("pip", -100, Pose.Shout, .95f, wears: Crown)),
        new([("pip tired", "Yaaawn! I'm the dragon. Come back tomorrow!")], 160, 1.4f, Tailed(80, Pose.SitOnTheGround, 1.05f)),
        new([("pip happy", "Neigh! I'm the horse, and the princess, and the baker!")], -60, 1.15f,
            Friend("pip", -60, Pose.RideAHorse, .95f),
            Pic("cooks-hat", -90, 260, 150).Comes(1.4f),
            Pic("👒", -90, 335, 150).Comes(2),
            Pic(Crown, -90, 410, 120).Comes(2.6f)),
        new([("pip asleep", "Good … night …")], 0, 1.55f, Friend("pip", 0, Pose.Sleep, 1)),
        new([("fox friendly", "Good evening! Are we too early?")], -420, 1.2f,
            Clock(8, 0, -260, 260, 240),
            Friend("fox", -640, Pose.Wave, .95f),
            Friend("bear", -400, Pose.Wave, .85f),
            Friend("mei", -180, Pose.Wave, .9f),
            Friend("jun", 20, Pose.Wave, .9f),
            Friend("pip", 320, Pose.Sleep, .8f)),
        new([("owl", "The timetable says three, not eight!"), ("fox surprised", "That's an eight!")], 620, 1.45f,
            Friend("owl", 330, Pose.Point, .85f).FacingRight(),
            Friend("fox", 590, Pose.Point, .85f).FacingRight(),
            Pill("jam", 717, 95, 50, 64, "#E5344B")),
        new([("fox yummy", "Oh. It's a three with strawberry jam.")], 560, 1.35f,
            Pill("jam", 717, 95, 50, 64, "#E5344B").Leaves(1.6f),
            Friend("fox", 480, Pose.Mouth, .95f).FacingRight().Feels(Feeling.Yummy)));

    /// <summary>The stage, and a light for whoever speaks.</summary>
    static (Node Page, Node Light) Act(float x, params IEnumerable<IPiece?> with)
    {
        var light = Group("light",
            x, 0, 0, 0,
            Later("right", AsOne(Pill("beam", 0, 0, 430, 900, "#FFF3C45C"), Pill("pool", 0, Ground, 480, 90, "#FFF0A8"))));
        return (Page(Place.Theatre, [light, .. with]), light);
    }

    public Node V2()
    {
        var part = new C10_L09_V2();
        ((string Who, string Line) Said, (Node Page, Node Light) Act)[] talk =
        [
            (("owl happy", "Three o'clock, and everybody is here. Even Snail!"),
                Act(-560,
                    Clock(3, 0, 110, 345, 250),
                    Friend("owl", -560, Pose.Clap, 1.1f),
                    Friend("mei", -60, Pose.Wave),
                    Friend("panda", 280, Pose.Wave),
                    Friend("snail", 640))),
            (("snail proud", "I left home yesterday."), Act(160, Friend("snail", 160, size: 1.9f), Friend("owl", -520, Pose.Listen, 1.1f))),
            (("bear worried", "This lamp is so bright! I can only see stars."),
                Act(60,
                    Pic(Bright, -560, -60, 520),
                    Friend("bear", 60, Pose.Eyes, 1.2f),
                    Pic("⭐", -110, 300, 110),
                    Pic("⭐", 60, 400, 120),
                    Pic("⭐", 240, 310, 110))),
            (("mouse", "I'll turn it off. Click!"),
                Act(-330, Pic(Bright, -60, -40, 560), Friend("mouse", -330, Pose.Climb, 1.5f), Friend("bear", 560, Pose.Eyes))),
            (("jun surprised", "Now I can't see the stage! Ouch!"),
                Act(0, Flat("dark", 0, 0, 1920, 1080, "#0B1233A0", 0), Friend("jun", 0, Pose.Fall, 1.2f), Pic("💥", 330, -240, 210).Comes(1.4f))),
            (("owl angry", "Be silent, please! And … begin!"),
                Act(-560, Friend("owl", -560, Pose.Point, 1.15f), Friend("fox", -60), Friend("mei", 260), Friend("jun", 560))),
            (("fox", "She said \"silent\". So we can't speak!"),
                Act(-160, Friend("fox", -160, Pose.Mouth, 1.15f), Friend("mei", 260, Pose.Mouth), Friend("jun", 560, Pose.Mouth))),
            (("owl", "What did you say? Louder, please!"),
                Act(-300, Friend("owl", -300, Pose.Listen, 1.3f), Friend("fox", 360, Pose.Shoulders, 1.1f))),
        ];
        part.talkItems = [.. talk.Select(t => t.Act.Light)];
        return TalksWithQuestions.Of(part, Place.Theatre,
            [.. talk.Select(t => (new[] { t.Said }, t.Act.Page))],
            [Friend("owl", -760, Pose.Point)],
            [
                Asked("snail", -380, 1.15f),
                Asked("bear", 10, .98f),
                Asked("mouse", 400, 1.45f),
                Asked("jun", 770, 1.05f),
            ],
            ("Who started one day early?", "snail", ["No, this friend has faster feet."]),
            ("Whose eyes were full of stars?", "bear", ["No, look for somebody under the lamp."]),
            ("Who made everything dark?", "mouse", ["No, somebody very small climbed up."]),
            ("Who found the floor with his nose?", "jun", ["No, this one was still standing."]));

        static Node Asked(string who, float x, float size) => Group(who, x, -40, 340, 620,
            new Shape { Color = "#FFF3C45C", Radius = 160 },
            RightMark(340, 620),
            Friend(who, who == "snail" ? 70 : 0, Pose.Stand, size, -280),
            WrongSign(300));
    }

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Theatre,
            Friend("mei", -130, Pose.Read, .85f, wears: Crown),
            Friend("bear", 220, Pose.Read, .75f, wears: "cooks-hat").Does(Pose.Fall, .9f)),
        Page(Place.Theatre,
            Friend("fox", -110, Pose.Shout, .9f, wears: Crown),
            Big("🌳", 230, -110, 430),
            Pic("🦊", 230, -20, 170).Comes(.9f)),
        Page(Place.Street,
            Friend("pip", -120, Pose.Point, .9f),
            Big(Timetable, 200, -90, 420)),
        Page(Place.Street,
            Big(Entrance, 190, -90, 430),
            Friend("bear", -420, Pose.Walk, .8f).Moves(-90, Ground, .1f, 1.5f)),
        Page(Place.Theatre,
            Big(Bright, -90, -60, 400),
            Friend("fox", 240, Pose.Stand, .85f, wears: Crown).OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f)),
        Page(new Backdrop(Place.Theatre, Mood.Night),
            Friend("mouse", 20, Pose.Mouth, 1.4f),
            Pic("🪶", 260, 330, 150).Moves(280, -240, .1f, 1.8f)));

    public Node V4()
    {
        (string Line, Node Seen, int Hour, int Minute, string Asks, string Who, string What)[] plan =
        [
            ("When are we going to practise the song? At half past three.",
                Page(Place.Theatre, Friend("pip", 0, Pose.Sing, 1.5f)), 3, 30,
                "Half past three! Who has a yellow beak and a song?", "Pip", "is going to sing."),
            ("When is Bear going to bake? At four o'clock.",
                Page(Place.Kitchen, Friend("bear", -120, Pose.Hold, 1.4f, holds: "🍞", wears: "cooks-hat"), Pic("flour", 520, -160, 430)), 4, 0,
                "It's four o'clock, and there's flour everywhere.", "Bear", "is going to bake."),
            ("When is Fox going to try on his crown? At quarter past four.",
                Page(Place.Theatre, Friend("fox", 0, Pose.Head, 1.35f, wears: Crown)), 4, 15,
                "Quarter past four! It's gold and too big.", "Fox", "is going to wear a crown."),
            ("When is Snail going to run? At five. Bring a book!",
                Page(Place.Park, Friend("snail", -260, size: 2).FacingRight().Moves(-120, Ground, 0, 6), Friend("owl", 560, Pose.Read, 1.15f)), 5, 0,
                "It's five. Everybody, sit down and wait!", "Snail", "is going to run."),
            ("When are we going to bow? At six, all together.",
                Page(Place.Theatre, SideBySide(4, 420).Zip(["fox", "mei", "pip", "jun"], (x, who) => Friend(who, x, Pose.Bow, .8f))), 6, 0,
                "Six o'clock! Heads down!", "We", "are going to bow."),
        ];
        var part = new C10_L09_V4
        {
            talks = [.. plan.Select(p => Turn(("owl", p.Line)))],
            goQuiz = Later(Sentences(plan.Select(p => (p.Asks, p.Who, p.What, p.Hour, p.Minute)).ToArray())),
        };
        return On(Place.Classroom, Scene(part,
        [
            .. plan.Select((p, i) =>
            {
                var page = Group("talk", 0, 0, World.Width, World.Height,
                    Board(),
                    Host(),
                    Group("schedule", 0, 0, 0, 0,
                        Later("action_bg",
                            Group("", -95, 120, 0, 0, Panel("frame", 0, 0, 784, 451, Color.White, Photo(p.Seen, 0, 0, 760)), new PopUp())),
                        Later("time_bg", Group("", 595, 120, 0, 0, Clock(p.Hour, p.Minute, 0, 0, 400), new PopUp()))));
                return i == 0 ? page : Later(page);
            }),
            part.goQuiz,
        ]));
    }

    /// <summary>Who, and then what: a clock says which of them is meant.</summary>
    static Node Sentences((string Asks, string Who, string What, int Hour, int Minute)[] plan)
    {
        var quiz = new C10_L09_V4_quiz { problems = [.. plan.Select(p => Ask(p.Asks, $"{p.Who},{p.What}"))] };
        string[] who = [.. plan.Select(p => p.Who).Order()], what = [.. plan.Select(p => p.What).Order()];
        return Scene(quiz,
        [
            .. plan.Select((p, i) => Later(Group("question", 0, 0, World.Width, World.Height,
            [
                Host(),
                Clock(p.Hour, p.Minute, 195, 285, 330),
                .. who.Zip(SideBySide(5, 270), (word, x) => Button(word, 195 + x, 35, 250, "#FFE3E6").Calls(quiz.OnSubjectClick)),
                Later("actions",
                    AsOne(
                        what.Zip(
                            InRows(5, 3, 460, 128, 195, -175),
                            (word, at) => Button(word, at.X, at.Y, 440, "#DFF5D3").Calls(quiz.OnActionClick)))),
            ]))),
        ]);

        static Node Button(string word, float x, float y, float width, Color colour) => Panel(word, x, y, width, 112, colour,
            RightMark(width, 112),
            Text(word, width > 300 ? 42 : 58, 0, 0, width - 20, weight: 800),
            WrongSign(80));
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("sun", "☀️", "It gives light to the whole town."),
            ("lamp", "💡", "Press it, and the night goes away."),
            ("trumpet", "🎺", "Tooot! Everybody turned round."),
            ("drum", "🥁", "Boom! My ears fell off."),
            ("fish", "🐟", "It opens its mouth, but no word comes out."),
            ("snow", "❄️", "A million pieces fall, and you hear nothing."),
        ];
        // Behind the stage some things shine, some are loud, and some say nothing.
        Node[] scenery =
        [
            Host(),
            Scenic.Box(-330, 260, 330, 330, 24, "#8EDBFF", "#DDF5FF").Edged(18, "#C98E5C"),
            Scenic.Box(760, 260, 330, 330, 24, "#7FA9D8", "#E6EEF8").Edged(18, "#C98E5C"),
            Flat("cord", 210, 480, 10, 260, "#5B4636", 4),
            Table(200, Ground, 1180, 150),
        ],
        answers =
        [
            Spot("0", -330, 260, 300, 300,
                Pic("☀️", -330, 260, 210),
                Scenic.Oval(-330, 260, 620, 520, "#FFF3A470"),
                Pic("☀️", -330, 260, 270).Turns(60, 0, 3)),
            Spot("1", 210, 300, 230, 260, Pic("💡", 210, 300, 210), Scenic.Oval(210, 290, 560, 460, "#FFF3A470"), Pic("💡", 210, 300, 230)),
            Spot("2", -230, -100, 260, 240, Pic("🎺", -230, -100, 240),
                Pic("🎺", -230, -100, 260).Wobbles(12, .1f).Wobbles(12, .8f),
                Pic("🎵", -90, 20, 120).Moves(30, 130, .1f, 1.5f)),
            Spot("3", 90, -100, 260, 240,
                Pic("🥁", 90, -100, 240),
                Pic("🥁", 90, -100, 240).Bobs(0, 50, .1f).Bobs(0, 50, .8f),
                Pic("💥", 90, 60, 200).Comes(.1f).Leaves(1.8f)),
            Spot("4", 420, -90, 250, 250, Pic("goldfish-bowl", 420, -90, 260),
                Pic("goldfish-bowl", 420, -90, 260),
                Pic("🐟", 420, -90, 130).Moves(420, 130, .1f, .5f).Moves(420, -90, .7f, .5f)),
            Spot("5", 760, 260, 300, 300, Pic("❄️", 760, 260, 200),
            [
                Pic("❄️", 760, 260, 200),
                .. SideBySide(4, 75).Select((x, n) => Pic("❄️", 760 + x, 370, 70).Moves(760 + x, 140, n * .25f, 1.6f)),
            ]),
        ];
        string[] lines = [.. things.Select(t => t.Line)];
        return TalksWithQuestions.Of(new C10_L09_V5(), Place.Theatre,
            [
                ([("owl", "The dragon is asleep. Make the stage dark and silent!")],
                    Page(Place.Theatre, Tailed(330, Pose.Sleep, 1.1f), Friend("owl", -420, Pose.Mouth, 1.2f))),
                ([("fox", "I'll turn off the bright lamp.")],
                    Page(Place.Theatre,
                        Pic(Bright, 260, -40, 620).Leaves(2.2f),
                        Friend("fox", -240, Pose.Point, 1.2f),
                        Flat("dark", 0, 0, 1920, 1080, "#0B123390", 0).Comes(2.2f))),
                ([("jun", "I'll shut the entrance.")],
                    Dark(Pic("🚪", 360, -60, 640), Friend("jun", -330, Pose.Push, 1.2f).FacingRight().AtIt())),
                ([("bear", "I'll only eat one crisp. CRUNCH!")],
                    Dark(Friend("bear", -160, Pose.Eat, 1.3f, holds: "crisps"), Pic("💥", 330, 120, 420).Comes(1.8f))),
                ([("pip angry", "Who's eating the castle?")],
                    Dark(Pic("🏰", -520, 0, 620), Tailed(80, Pose.WakeUp, 1.25f), Friend("bear", 680, Pose.Mouth).Feels(Feeling.Shy))),
            ],
            scenery, answers,
            ("What's bright?", "0,1", lines), ("What's noisy?", "2,3", lines), ("What's silent?", "4,5", lines));

        static Node Dark(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Theatre, Mood.Night), with);
    }

    public Node V6()
    {
        return new CardQuizPart().Finds(Place.Street,
            [
                Flat("theatre", 200, 60, 1400, 720, "#E9707B", 30),
                Flat("front", 200, 80, 1320, 640, "#F7C4A0", 20),
                Flat("roof", 200, 430, 1480, 70, "#B93A48", 20),
                Host(),
            ],
            [
                Spot("timetable", -30, 200, 300, 300,
                    Pic(Timetable, -30, 200, 300),
                    Pic(Timetable, -30, 200, 300),
                    Pic("🕒", 110, 310, 190).Comes(.2f)),
                Spot("rehearsal", 320, 210, 340, 340, Pic(Rehearsal, 320, 210, 340),
                    Flat("stage", 320, 95, 340, 70, "#C98E5C", 20),
                    Friend("mei", 215, Pose.Dance, .5f, 110, wears: Crown),
                    Friend("bear", 330, Pose.Dance, .46f, 110, wears: "cooks-hat"),
                    Friend("jun", 450, Pose.Dance, .5f, 110)),
                Spot("bright", 740, -110, 360, 360, Pic(Bright, 740, -110, 360),
                    Scenic.Oval(640, -60, 760, 640, "#FFF3A480"),
                    Pic(Bright, 740, -110, 360)),
                Spot("entrance", -260, -110, 400, 400, Pic(Entrance, -260, -110, 400),
                    Pic(Entrance, -260, -110, 400),
                    Friend("snail", -430, size: .7f).FacingRight().Moves(-220, Ground, .1f, 2.6f)),
                Spot("actor", 110, -170, 290, 290, Pic(Actor, 110, -170, 290),
                    Pill("light", 110, -170, 290, 290, "#FFF0A8"),
                    Friend("fox", 110, Pose.Bow, .56f, -310, wears: Crown),
                    Pic("🌹", -60, 60, 110).Moves(40, -300, .2f, .7f),
                    Pic("🌹", 330, 60, 110).Moves(200, -300, .5f, .7f)),
                Spot("silent", 420, -190, 270, 270, Pic(Silent, 420, -190, 270),
                    Friend("mouse", 420, Pose.Mouth, .9f, -325),
                    Pic("🪶", 540, 90, 110).Moves(530, -290, .1f, 2)),
            ],
            ("Which way in?", "entrance", "After you, Snail!"),
            ("When do we begin? Where can I read it?", "timetable", "Three o'clock. Without jam!"),
            ("He isn't a real king, but he plays one.", "actor", "A good actor learns all his words."),
            ("Mouse has a finger on her lips.", "silent", "Shh!"),
            ("This lamp thinks that it's the sun.", "bright", "Close your eyes!"),
            ("They're only practising. Their costumes aren't ready.", "rehearsal", "That's what a rehearsal is for. Once more!"));
    }

    public Node V7() => SailingWords.Of(new C10_L09_V7(), "🎭", "The actors are going home by ship. Spell well, and their feet stay dry!",
        [
            Friend("fox", -480, Pose.Bow, 1.1f, wears: Crown),
            Friend("owl", 0, Pose.Clap, 1.15f),
            Friend("bear", 480, Pose.Cheer, 1.05f, wears: "cooks-hat"),
        ],
        ("song", "aei", "🎶", "Song! Sleep, little dragon, sleep."),
        ("actor", "ei", Actor, "Actor! He bows again."),
        ("bright", "a", Bright, "Bright! Bear needs sunglasses."),
        ("silent", "o", Silent, "Silent! Not one squeak."));

    public Node V8()
    {
        (string One, Sprite Its, string Line, string Other, Sprite Others, string Then)[] pairs =
        [
            ("bright", "💡", "The lamp is bright.", "dark", Eyes, "Click! Now it's dark."),
            ("silent", PictureOf("silent"), "Mouse is silent.", "noisy", "🥁", "The drum is noisy."),
            ("early", Doing("pip", Pose.Run), "Pip came early,", "late", Doing("fox", Pose.Wave), "and Fox came late."),
            ("fast", Doing("rabbit", Pose.Run), "Rabbit is fast.", "slow", "🐌", "Snail is … slow."),
            ("first", "🥇", "You're first,", "last", "🐢", "and I'm last."),
            ("full", "basket-of-apples", "The basket was full. Then Bear sat next to it,", "empty", "🧺", "and now it's empty."),
            ("asleep", Doing("pip", Pose.Sleep), "The dragon is asleep. CRUNCH!", "awake", Doing("pip", Pose.WakeUp), "Now she's awake."),
            ("long", Long, "The king's name is long,", "short", Short, "but his nap is short."),
            ("clean", "t-shirt-plain", "This shirt was clean. Then came the paint.", "dirty", Dirty, "Now it's dirty."),
        ];
        const float letters = 52;
        var part = new C10_L09_V8 { _wordCount = pairs.Length, quizText = "Take a word, and find its opposite." };
        part.data = [.. pairs.Select((p, i) =>
        {
            var (first, second) = (Spoken(p.Line), Spoken(p.Then));
            var (one, other) = (Card("left", p.Its, "#FFE3E6"), Card("right", p.Others, "#DDF1FF"));
            // The first page waits a second before it speaks.
            var turn = first.Length + .5f + (i == 0 ? 1 : 0);
            return new Data
            {
                txt = [p.Line, p.Then],
                sound = [first, second],
                obj = Group($"{p.One} {p.Other}", 0, 0, World.Width, World.Height,
                    Host(),
                    new OppositeWord
                    {
                        textLeft = p.One,
                        textRight = p.Other,
                        tmpLeft = one["text"].Get<Label>(),
                        tmpRight = other["text"].Get<Label>(),
                        timeDelayedRight = turn,
                        timeDelayedMove = turn + second.Length,
                    },
                    one.At(-190, 60),
                    other.At(620, 60),
                    Group("LeftTargetPos", -60, 60, 0, 0),
                    Group("RightTargetPos", 490, 60, 0, 0)),
            };
        })];
        var grid = Group("grid", 0, 0, 0, 0);
        int[] mixed = [3, 7, 0, 5, 8, 2, 6, 1, 4];
        return On(Place.Room, Scene(part,
        [
            .. part.data.Select((d, i) => i == 0 ? d.obj! : Later(d.obj!)),
            Later(Group("quiz", 0, 0, World.Width, World.Height,
            [
                grid.With(
                    Group("left", -480, 40, 0, 0, pairs.Zip(InRows(9, 3, 285, 180), (p, at) => Word(p.One, p.One, at, "#FFE3E6"))),
                    Group("right", 480, 40, 0, 0, mixed.Zip(InRows(9, 3, 285, 180), (n, at) => Word(pairs[n].One, pairs[n].Other, at, "#DDF1FF")))),
                .. pairs.Select(p => Later(Panel(p.One, 0, 40, 1000, 560, "#FFFDF5",
                    new PopUp(),
                    new Instead { of = grid },
                    Pic(p.Its, -240, 40, 360),
                    Pic(p.Others, 240, 40, 360),
                    Text(p.One, letters, -240, -210, 400, weight: 800),
                    Text(p.Other, letters, 240, -210, 400, weight: 800)))),
            ])),
        ]));

        static Node Card(string name, Sprite picture, Color colour) => Later(Panel(name,
            0, 0, 500, 600, colour,
            new PopUp(),
            Pic(picture, 0, 60, 400),
            Text("", 100, 0, -215, 480, weight: 800)));

        Node Word(string name, string word, Vector2 at, Color colour) => Panel(name, at.X, at.Y, 270, 150, colour,
            new Button(),
            Text(word, letters, 0, 0, 260, weight: 800),
            Later(Group("mask", 0, 0, 270, 150, new Shape { Color = "#FFFFFFA0", Radius = 44, Touchable = false }))).Calls(part.OnWordTapped);
    }

    public Node V9()
    {
        var part = new C10_L09_V9();
        return WithCounter(SentenceScenes.Gaps(part, Place.Theatre,
        [
            ("Fox is a great [actor].", Page(Place.Bedroom, Friend("fox", 0, Pose.Read, 1.4f, wears: Crown))),
            ("The light is too [bright] for Bear.",
                Page(Place.Theatre, Pic(Bright, -480, 0, 760), Friend("bear", 330, Pose.Stand, 1.4f).OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f))),
            ("Look at the [timetable]. We begin at three.", Page(Place.Street, Pic(Timetable, 0, 0, 960))),
            ("The queue starts at the [entrance].",
                Page(Place.Street, Pic("🚪", -640, -60, 620), Friend("mei", -240), Friend("panda", 60), Friend("rabbit", 360), Friend("snail", 700))),
            ("I can't hear you. [Louder], please!", Page(Place.LivingRoom, Friend("grandpa", 0, Pose.Listen, 1.6f))),
            ("It's [half] past three.", Page(Place.Paper, Clock(3, 30, 0, 0, 860))),
            ("Run, Fox! You're [late]!", Page(Place.Street, Pic("🕗", 560, 200, 420), Friend("fox", -160, Pose.Run, 1.5f).FacingRight())),
            ("When are we going to [practise] the dance?", Page(Place.Room, Friend("pip", -330, Pose.Dance, 1.5f), Pic("🪞", 420, 0, 860))),
            ("It isn't the real play. It's a [rehearsal].", Page(Place.Theatre, Pic(Rehearsal, 0, 0, 960))),
            ("Shh! Now everybody must be [silent].", Page(new Backdrop(Place.Theatre, Mood.Night), Friend("mouse", 0, Pose.Mouth, 2.2f))),
        ]), part, Grows.Cake);
    }
}

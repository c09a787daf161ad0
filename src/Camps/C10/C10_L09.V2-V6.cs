/*
 * Builds the node trees for five parts of a lesson about putting on a play. Each public method
 * returns one finished tree: V2, V4 and V5 show talking pages before anything is asked, V3 pairs
 * pictures with words, and V6 starts straight away with its questions. The static helpers make the
 * stage, the people waiting on it and the clouds of thought, and the public methods fill them with
 * friends and props. Answers are matched by name, so the string given as the right answer must
 * also be the name of something on that page. Where a picture gives way to another, an Instead
 * points at the very node that was put on the page, and that is why such nodes are kept in
 * variables.
 */
using static Kestova.Camps.SleepyDragon;

namespace Kestova.Camps;

// What happens on the stage, behind it and in front of it. There is jam everywhere.
public sealed partial class C10_L09
{
    /// <summary>What the play is played before: a painted cloth on a rod.</summary>
    static Node Cloth(Backdrop painted) => AsOne(
        Group("cloth", 0, 140, 1240, 640, new Mask(), Landscape(painted).Sized(.66f)),
        Box(0, 466, 1320, 34, 17, "#D9A56E", "#B07A48"),
        Box(0, -184, 1280, 26, 13, "#D9A56E", "#B07A48"));

    /// <summary>The stage from near, with little more than its cloth.</summary>
    static Node Staged(Backdrop? painted, params IEnumerable<IPiece?> with) => View(Place.Theatre, 1.2f, 0, 60, [painted is null ? null : Cloth(painted).Sized(1.25f).At(0, -20), .. with]);

    /// <summary>The stage, and a light for whoever speaks.</summary>
    static (Node Page, Node Light) Act(float x, Backdrop? painted, params IEnumerable<IPiece?> with)
    {
        // The spotlight stands at 0 inside a group at x, so moving the group moves the whole beam.
        // Being wrapped in Later under the name "right", it isn't lit when the page opens: whoever
        // holds the group has to bring it on.
        var light = Group("light", x, 0, 0, 0, Later("right", Spotlight(0, 860, foot: Ground)));
        // The light in the page and the light handed back are one object. V2 gives the second to
        // its part, so a copy here would leave the part lighting something that is on no page.
        return (Staged(painted, [light, .. with]), light);
    }

    /// <summary>
    /// Jun wears this colour in both of his pictures in the last question of V2, before and after
    /// he is found. The hint there says "look for blue shoes", so change the two together. The
    /// puddle has the same colour.
    /// </summary>
    static readonly Color Blue = "#3D9BFF";

    /// <summary>
    /// Somebody to choose who is not the answer: a spot with a single picture, while the spots that
    /// are right have more pictures after the first. The spot is named after the friend, so nobody
    /// may wait twice on one page. It is 380 wide around x: Rabbit at -560 takes -750 to -370 and
    /// Panda at -60 takes -250 to 130, which leaves room for Snail's spot from 300 on.
    /// </summary>
    static Node Waits(string who, float x, float size = 1.2f, Sprite? wears = null) => Spot(who, x, -60, 380, 600, Friend(who, x, Pose.Stand, size, wears: wears));

    /// <summary>
    /// Eight talking pages come first, through LooksFirst at the end, and then five questions ask
    /// who did what in them. The questions lean on the talk: the lamp that is off, the dark and the
    /// bucket were all seen there, so a change to the story needs a look at the questions, too.
    /// </summary>
    public Node V2()
    {
        // The part is made before the pages because it must be given their lights, and it is then
        // handed to AskOnPages. In the list below, the first number given to Act is where the
        // light falls. On seven pages that is the x of the speaker, such as 230 for Bear; on the
        // first page it is 560, where the clock hangs, while Owl stands at -700. Move a speaker
        // and this number has to move as well.
        var part = new C10_L09_V2();
        ((string Who, string Line) Said, (Node Page, Node Light) Act)[] talk =
        [
            (("owl happy", "Three o'clock, and everybody is here. Even Snail!"),
                Act(560, null,
                    // It isn't painted yet.
                    Clock(3, 0, 560, 280, 330),
                    Friend("owl", -700, Pose.Clap, 1.2f),
                    Friend("mei", -290, Pose.Wave, 1.15f),
                    Friend("panda", 120, Pose.Stand, 1.15f),
                    Friend("snail", 600, size: 1.5f))),
            (("snail proud", "I left home yesterday."), Act(60, new(Place.Meadow), Friend("snail", 60, size: 2.1f).FacingRight(), Friend("owl", -600, Pose.Listen, 1.35f), Plan(640, 290, 1.25f, Pic("🏡", -40, -20, 240), Pic("🌙", 110, 90, 100)))),
            (("bear worried", "This lamp is so bright! I can only see stars."),
                Act(230, new(Place.Sea),
                    Lamp(-460, -20, 720, 900),
                    Friend("bear", 230, Pose.Eyes, 1.35f),
                    Pic("⭐", -50, 330, 130),
                    Pic("⭐", 230, 465, 130),
                    Pic("⭐", 510, 330, 130))),
            (("mouse", "I'll turn it off. Click!"),
                Act(-380, new(Place.Sea), Lamp(150, -20, 680, 720).Leaves(1.1f), Pic(LampOff, 150, -20, 680).Appears(1.1f), Friend("mouse", -380, Pose.Point, 1.75f).FacingRight(), Friend("bear", 600, Pose.Eyes, 1.3f))),
            (("jun surprised", "Now I can't see the stage! What's on my foot?"),
                Act(0, new(Place.Sea, Mood.Night), Flat("dark", 0, 0, 1920, 1080, "#0B123380", 0), Friend("jun", 0, Pose.Shrug, 1.4f), Pic("🪣", 85, -280, 300), Pic("💦", 330, -240, 220).Comes(.6f))),
            (("owl angry", "Be silent, please! And … begin!"),
                Act(-640, new(Place.Castle, Mood.Evening), Friend("owl", -640, Pose.Point, 1.3f), Friend("fox", -170, size: 1.15f, wears: Crown), Friend("mei", 230, size: 1.15f, wears: "👒"), Friend("jun", 610, size: 1.1f, wears: "cooks-hat"))),
            (("fox", "She said \"silent\". So we can't speak!"),
                Act(-430, new(Place.Castle, Mood.Evening), Friend("fox", -430, Pose.Mouth, 1.3f, wears: Crown), Friend("mei", 60, Pose.Mouth, 1.25f, wears: "👒"), Friend("jun", 530, Pose.Mouth, 1.2f, wears: "cooks-hat"))),
            (("owl", "What did you say? Louder, please!"),
                Act(-400, new(Place.Castle, Mood.Evening), Friend("owl", -400, Pose.Listen, 1.4f), Friend("fox", 400, Pose.Shoulders, 1.3f, wears: Crown))),
        ];
        // Kept in a variable because it is needed twice: it lies on the page of the last question,
        // and the Instead in Jun's spot names it when he is found and the bucket is on his foot.
        // Calling Pic a second time would make another node, and the Instead would then point at a
        // bucket that isn't on the page.
        var bucket = Pic("🪣", -60, -290, 230).Turned(70);
        // One light for each talking page, in the order of the talk. LooksFirst gets its pages
        // from the same list in the same order, so light 3 belongs to page 3. Leaving out or
        // sorting entries in one of the two would light the wrong page.
        part.talkItems = [.. talk.Select(t => t.Act.Light)];
        // What each of them left behind is still there. A right answer needs no words.
        return AskOnPages(part, Place.Theatre, "owl",
            new("Who started one day early?", "snail", Page(Place.Street, Mood.Evening,
                Cord("#DDF4FFC0", 50, new(-960, -350), new(-500, -330), new(0, -370), new(360, -345)),
                Waits("rabbit", -560),
                Waits("panda", -60),
                Spot("snail", 560, -170, 520, 440, Friend("snail", 560, size: 1.4f), Friend("snail", 560, Pose.Cheer, 1.4f), Pic("⭐", 560, 190, 170).Comes(.1f))),
                "No, this friend has faster feet."),
            new("Whose eyes were full of stars?", "bear", Staged(new(Place.Sea),
                Waits("fox", -710),
                Pic(LampOff, -250, -60, 560),
                Spot("bear", 230, -60, 400, 620, Friend("bear", 230, Pose.Stand, 1.2f), Friend("bear", 230, Pose.Shrug, 1.2f).OnFace(Pic(Starry, 0, 0, 0), .02f, .8f)),
                Waits("mei", 760)),
                "No, look for somebody who loves honey."),
            new("Who made everything dark?", "mouse", Staged(new(Place.Sea, Mood.Night),
                Flat("dark", 0, 0, 1920, 1080, "#0B1233A0", 0),
                Waits("bear", -690),
                Pic(LampOff, 330, -40, 640),
                Spot("mouse", -180, -100, 360, 520, Friend("mouse", -170, Pose.Stand, 1.6f), Friend("mouse", -170, Pose.Point, 1.6f).Feels(Feeling.Laughs).FacingRight(), Pic("💡", 270, 330, 190).Comes(.1f)),
                Waits("panda", 700)),
                "No, look for somebody with a long tail."),
            new("Who found the bucket with his foot?", "jun", Staged(new(Place.Castle, Mood.Evening),
                Oval(-130, -352, 330, 60, Blue), bucket,
                Spot("jun", -480, -60, 400, 600, Friend("jun", -480, Pose.Stand, 1.1f).Dressed(shoes: Blue), Friend("jun", -480, Pose.Shrug, 1.1f).Dressed(shoes: Blue), new Instead { of = bucket }, Pic("🪣", -415, -295, 240)),
                Waits("fox", 230, 1.1f),
                Waits("bear", 720, 1.1f)),
                "No, look for blue shoes."))
            .LooksFirst([.. talk.Select(t => (new[] { t.Said }, t.Act.Page))]);
    }

    /// <summary>What somebody is going to do.</summary>
    static Node Plan(float x, float y, float size, params IEnumerable<IPiece?> what) => Group("plan", x, y, 0, 0,
        [Pill("puff", -235, -190, 50, 42, Color.White), Pill("puff", -180, -135, 84, 66, Color.White), Pill("thought", 0, 0, 430, 350, Color.White), .. what]).Sized(size);

    /// <summary>
    /// The first two lists have six pictures each and run in step: the third of both shows the
    /// timetable, the fourth the entrance, the fifth a lamp. Moving one picture means moving its
    /// partner. The numbers in PhotosBeside go from 0 to 7, as many as the second and the third
    /// list have together, six and two. Counted that way, no word has its own photo in its pair:
    /// "timetable" is 2 and gets 0 and 3. Go over the pairs whenever a photo is added, taken out or
    /// moved.
    /// </summary>
    public Node V3() => TellAndAsk(Words,
    [
        Staged(new(Place.Meadow),
            Friend("mei", -130, Pose.Laugh, .85f, wears: Crown),
            // At sea he'd be right.
            Friend("bear", 220, Pose.Carry, .8f, holds: "🛟").Feels(Feeling.Surprised).Behind(Pic("🤿", 0, 0, 0), 0, .8f)),
        Staged(new(Place.Castle),
            Forest(530),
            Friend("fox", -120, Pose.Promise, .76f, -270, wears: Crown), Day("Monday", -120),
            Friend("fox", 240, Pose.Cheer, .7f, -270).Dressed("#8A5A3C", "#6E4630").OnFace(Pic(Leaves, 0, 0, 0), 0, 1.95f), Day("Tuesday", 240)),
        Page(Place.Street,
            Friend("pip", -120, Pose.Point, .9f),
            Big(Timetable, 200, -90, 420)),
        Page(Place.Street,
            Box(190, 50, 560, 780, 10, "#F7C4A0", "#E8A37C"),
            Pic("🎭", 270, 100, 130),
            Stretched("scenery/door", 270, -160, 230, 370),
            Pic("shape arrow #57C568", 40, -30, 190),
            Friend("bear", -420, Pose.Walk, .75f).Moves(-170, Ground, .1f, 1.5f)),
        Staged(new(Place.Castle, Mood.Evening),
            Lamp(-110, -60, 420, 520),
            Friend("fox", 240, Pose.Stand, .85f, wears: Crown).OnFace(Pic("🕶️", 0, 0, 0), .02f, .8f)),
        Page(Place.Theatre, Mood.Night,
            AsOne(new[] { "rabbit", "panda", "jun" }.Zip(SideBySide(3, 255), (actor, x) => Friend(actor, x + 50, Pose.Hush, .72f))))
    ],
    [
        Staged(new(Place.Meadow),
            Friend("mei", -230, Pose.Read, 1.1f, -270, wears: HalfCrown),
            Friend("bear", 230, Pose.Carry, 1.05f, -270, "🛟").Behind(Pic("🤿", 0, 0, 0), 0, .8f),
            AsOne(SideBySide(8, 235).Select(x => Seat(x, -390)))),
        View(Place.Castle, Mood.Night, 1.3f, Friend("fox", 0, Pose.Shout, 1.2f, -400, wears: Crown), Friend("owl", -700, Pose.Ears, 1, -400).Moves(-430, -400, .3f, .9f)),
        View(Place.Street, Mood.Evening, 1.3f, Front(0, 1700), Pic(Timetable, 0, -70, 620), Friend("snail", 700, Pose.Run, 1.1f, -400).Feels(Feeling.Worried).Moves(430, -400, .3f, 1.6f)),
        View(Place.Street, Mood.Night, 1.15f, Front(0), Pic(Entrance, -40, -120, 560), Friend("🐘", 1000, Pose.Walk, 1.1f, -400).Moves(420, -400, .3f, 1.4f)),
        View(Place.Theatre, Mood.Day, 1.3f, Lamp(-280, -60, 700, 760), Friend("mouse", 270, Pose.Eyes, 1.35f, -400).Feels(Feeling.Sour)),
        View(Place.Library, Mood.Night, 1.3f, Friend("panda", -160, Pose.Listen, 1.25f, -400), Pic("🪶", 240, 180, 300).Moves(280, -320, .2f, 2)),
    ],
    [
        // The play itself, and the moment before it.
        Staged(new(Place.Meadow), [Friend("mei", -230, Pose.Cheer, 1.1f, -270, wears: Crown), Friend("bear", 230, Pose.Cheer, 1.05f, -270, wears: "cooks-hat"), .. FullSeats(-390, "#4B2B5D")]),
        View(Place.Theatre, 1.2f, 0, 60, [Stretched("scenery/velvet", -250, 160, 560, 900), Stretched("scenery/velvet", 250, 160, 560, 900).Mirrored(), .. FullSeats(-390, "#4B2B5D")]),
    ])
    // Each lies beside what could be meant, too.
    .PhotosBeside(("actor", "4,6"), ("timetable", "0,3"), ("entrance", "2,7"), ("bright", "1,5"), ("silent", "0,4"), ("rehearsal", "6,7"));

    /// <summary>From behind.</summary>
    static IEnumerable<Node> FullSeats(float y, Color light) => new Sprite[] { "🐼", "🐰", "🐱", "🐶", "🐸", "🐭", "🦉", "🐻" }.Zip(SideBySide(8, 235), (guest, x) => AsOne(Pic(guest, x, y + 170, 230).Lit(light), Seat(x, y)));

    /// <summary>Another place from here on to the right.</summary>
    static Node Forest(float x) => AsOne(Group("half", x, 0, 960, 1080, new Mask(), Landscape(Place.Forest, 1.2f, 0, 60)), Box(x - 480, 0, 14, 1080, 0, Color.White));

    /// <summary>
    /// One plan feeds both halves. Its lines, times and "Seen" pictures make five pages on which
    /// Owl asks and answers, and then Sentences turns the same five entries into questions. A new
    /// entry therefore turns up in both halves without further work.
    /// </summary>
    public Node V4()
    {
        // She has no feet, but she has trainers.
        static Node Racer(float x, float y) => AsOne([Friend("snail", x, size: 1.2f, y: y + 30).FacingRight(), .. SideBySide(4, 80).Select(shoe => Pic("👟", x + 7 + shoe, y + 28, 94).Mirrored())]);
        // Times go up from half past three to six, and the quiz keeps that order. Each "What" must
        // differ from the others, because in the quiz a panel is found by its text. Each "OrWhat"
        // is the "What" of another entry, so the wrong deed is one that was heard in the talk.
        // Names and deeds hold no comma, as Sentences joins the two with one.
        Asked[] plan =
        [
            new("When are we going to practise the song? At half past three.",
                Staged(new(Place.Meadow), Friend("pip", -160, Pose.Hold, 1.35f, holds: "🎤"), Plan(330, 200, 1.2f, Friend("pip", 0, Pose.Sing, .45f, -140).Meant())), 3, 30,
                "Half past three! Who has a yellow beak and a song?", "is going to sing.", "are going to bow.",
                Staged(new(Place.Meadow)),
                ("Pip", Friend("pip", 0, Pose.Hold, 1.15f, Feet, "🎤")), ("Fox", Friend("fox", 0, Pose.Eat, 1, Feet, JamSandwich)),
                Staged(new(Place.Meadow), Friend("pip", -380, Pose.Hold, 1.45f, Low, "🎤").Does(Pose.Sing, 2.4f), Pic("🎶", 20, 330, 260).Comes(2.5f), Friend("owl", 430, Pose.Clap, 1.4f, Low).Does(Pose.Stand, 3.1f).Feels(Feeling.Asleep, 3.1f), Pic("💤", 740, 320, 230).Comes(3.2f))),
            new("When is Bear going to bake? At four o'clock.",
                Page(Place.Kitchen, Friend("bear", -200, Pose.Hold, 1.15f, holds: "dough", wears: "cooks-hat"), Plan(250, 240, 1, Pic("🍞", 0, 0, 250)), Pic("flour", 640, -160, 430)), 4, 0,
                "It's four o'clock. Whose hands are full of dough?", "is going to bake.", "is going to run.",
                Page(Place.Kitchen),
                ("Bear", Friend("bear", 0, Pose.Hold, .84f, Feet, "dough", "cooks-hat")), ("Snail", Friend("snail", 0, size: 1.2f, y: Feet)),
                Page(Place.Kitchen, Pic("oven", 420, -60, 660), Box(425, -95, 335, 205, 26, "#FFB45C", "#F0862E"), Pic("🍞", 420, 20, 800).Floating().Comes(2.5f), Friend("bear", -400, Pose.Hold, 1.25f, Low, "dough", "cooks-hat").Moves(-230, Low, .1f, 1.2f).Feels(Feeling.Surprised, 2.6f))),
            new("When is Fox going to try on his crown? At quarter past four.",
                Staged(new(Place.Castle), Friend("fox", -180, Pose.Hold, 1.2f, holds: Crown), Plan(310, 200, 1.2f, Friend("fox", 0, Pose.Stand, .42f, -150, wears: Crown).Meant())), 4, 15,
                "Quarter past four! Who has gold in his hands?", "is going to wear a crown.", "is going to bake.",
                Page(Place.Castle),
                ("Fox", Friend("fox", 0, Pose.Hold, 1, Feet, Crown)), ("Bear", Friend("bear", 0, Pose.Hold, .95f, Feet, "🍞")),
                // It comes down on a rope.
                View(Place.Castle, Mood.Day, 1.4f, Friend("fox", 0, Pose.Beg, 1.1f, Low).Looks(0, -8), AsOne(Cord("#C98E5C", 16, new(0, 900), new(0, 450)), Pic(Crown, 0, 375, 330)).Moves(0, -170, 2.4f, .6f))),
            new("When is Snail going to run? At five. Bring a book!",
                Page(Place.Park, Pic("🚩", 230, -220, 260), Friend("snail", -260, size: 1.8f).FacingRight(), Plan(220, 250, 1, Friend("snail", 50, size: .6f, y: -110).FacingRight().Meant(), Pic("💨", -120, -60, 110)),
                    AsOne(SideBySide(4, 120).Select(x => Pic("👟", -250 + x, -345, 140).Mirrored())), Friend("owl", 640, Pose.Read, 1.05f)), 5, 0,
                "It's five. Who is ready for the race?", "is going to run.", "is going to sing.",
                Page(Place.Park),
                ("Snail", Racer(0, Feet)), ("Fox", Friend("fox", 0, Pose.SitOnTheGround, 1.05f, Feet).Feels(Feeling.Tired)),
                Page(Place.Park, Mood.Evening, Pic("🚩", 130, -170, 340), Racer(0, 0).Sized(1.6f).At(-560, -300).Moves(-460, -300, 0, 3), Friend("owl", 560, Pose.Read, 1.25f).Feels(Feeling.Asleep), Pic("💤", 800, 300, 220))),
            new("When are we going to bow? At six, all together.",
                Staged(new(Place.Castle, Mood.Evening), [.. SideBySide(4, 330).Zip(["fox", "mei", "pip", "jun"], (x, who) => Friend(who, x + 60, Pose.Stand, .95f)),
                    Plan(330, 335, 1.05f, Friend("fox", 20, Pose.Bow, .5f, -150).Meant())]), 6, 0,
                "It's six. Who isn't asleep?", "are going to bow.", "is going to run.",
                Staged(new(Place.Castle, Mood.Evening)),
                ("We", AsOne(Friend("mei", -140, Pose.Stand, .85f, Feet), Friend("jun", 140, Pose.Stand, .85f, Feet))), ("Pip", Tailed(0, Pose.Sleep, .8f).At(0, Feet - Ground)),
                Staged(new(Place.Castle, Mood.Evening), Friend("mei", -440, Pose.Wave, 1.35f, Low).Does(Pose.Bow, 2.3f), Friend("jun", 440, Pose.Wave, 1.35f, Low).Does(Pose.Bow, 2.3f), Pic("💥", 0, 270, 260).Comes(2.7f))),
        ];
        // There is one turn for each entry, so turn i belongs to page i below. The whole quiz is
        // built here already, and Later keeps it out of sight until the talk is over.
        var part = new C10_L09_V4
        {
            talks = [.. plan.Select(p => Turn(("owl", p.Line)))],
            goQuiz = Later(Sentences(plan)),
        };
        // The five talking pages come first and the quiz last. It has to be the same goQuiz node
        // that the part holds: the part could otherwise bring on a quiz that isn't in the scene.
        return On(Place.Classroom, Scene(part,
        [
            .. plan.Select((p, i) =>
            {
                // The pages share one name, so it is their order that tells them apart. The names
                // inside, "schedule", "action_bg" and "time_bg", are plain strings that the
                // compiler can't check, so look for their other uses before changing one. The
                // second clock shows the same time at the same place as the first, but is 370 wide
                // against 330, and so it covers the first when it pops up.
                var page = Group("talk", 0, 0, World.Width, World.Height,
                    Host(),
                    Group("schedule", 0, 0, World.Width, World.Height,
                        Later("action_bg", p.Seen),
                        Clock(p.Hour, p.Minute, -700, 250, 330),
                        Later("time_bg", Group("", -700, 250, 0, 0, Clock(p.Hour, p.Minute, 0, 0, 370), new PopUp()))));
                // Only the first page is there from the start. Without Later, the other four would
                // lie on top of one another at once.
                return i == 0 ? page : Later(page);
            }),
            part.goQuiz,
        ]));
    }

    // Names stand below it.
    const float Feet = -270;

    /// <param name="Line">Tells when, and "Seen" shows who does it.</param>
    /// <param name="Does">What has been said happens, all over the stage.</param>
    sealed record Asked(string Line, Node Seen, int Hour, int Minute, string Asks, string What, string OrWhat, Node Where, (string Name, Node Looks) Who, (string Name, Node Looks) Or, Node Does);

    /// <summary>Who, and then what: each is found by what he holds.</summary>
    static Node Sentences(Asked[] plan)
    {
        // Who and what are joined into one answer, such as "Pip,is going to sing." for the first
        // entry. The two halves must be exactly the names of the group and of the panel built
        // below, full stop included, since those are what gets clicked. The problems stand in the
        // order of the plan, just like the question groups.
        var quiz = new C10_L09_V4_quiz { problems = [.. plan.Select(p => Ask(p.Asks, $"{p.Who.Name},{p.What}"))] };
        // Owl is there before the first question comes.
        var before = Staged(new(Place.Meadow), Friend("owl", -500, Pose.Point, 1.45f, Low), Board(Timetable, 320, 800));
        // This picture is put in after the questions, so that they keep the places 0 to 4, in step
        // with the problems. The one node serves them all: each question has an Instead that names
        // it.
        before.Lowered = true;
        return Scene(quiz, [.. plan.Select((p, i) =>
        {
            // Held in a variable because it is used twice: it is the last child of the question,
            // and the right panel names it as what comes alive. Both must be the same node, or the
            // right answer would wake something that isn't on the page.
            var does = Later(p.Does);
            // And what somebody else is going to do.
            List<string> words = [p.OrWhat, plan.Select(other => other.What).First(what => what != p.What && what != p.OrWhat)];
            // The list holds two wrong deeds at this point, so the place must be 0, 1 or 2; Insert
            // throws on anything else. For the first entry the wrong ones are "are going to bow.",
            // its own OrWhat, and "is going to bake.", the first deed in the plan that is neither
            // that nor the right one. With fewer than three different deeds to pick from, First
            // would find nothing and throw.
            words.Insert(FewAtOnce.PlaceFor(i, 3), p.What);
            // The panels are 132 high and 155 apart, at 70, -85 and -240, which leaves 23 between
            // them. ToArray matters: without it the Select would run again when the panels are put
            // on the page and would make new ones, and what is added to the right panel just below
            // would be lost.
            var deeds = words.Select((word, n) => Panel(word, 600, 70 - n * 155, 680, 132, "#DFF5D3",
                RightMark(680, 132), Text(word, 64, 0, 0, 600, weight: 800), WrongSign(80)).Calls(quiz.OnActionClick)).ToArray();
            // The panel is found by its text, which is also its name. What follows the answer
            // hangs on the panel's "right" mark and not on the panel itself, so it goes with the
            // mark and not with a wrong click.
            deeds.First(deed => deed.Name == p.What)["right"].Add(new ComesAlive { Does = does });
            // It has much room until there are words to choose from.
            var clock = Clock(p.Hour, p.Minute, 620, 90, 560);
            // The big clock reaches from 340 to 900 and would lie under the panels, which begin at
            // 260. So "actions" brings its own smaller clock and takes the big one away. The small
            // one ends at 300 - 155 = 145, just above the top panel, whose edge is at 70 + 66 =
            // 136. The two people are 530 wide and 540 apart, at -570 and -30, so the second ends
            // at 235, before the panels start.
            return Later(Group("question", 0, 0, World.Width, World.Height,
            [
                new Instead { of = before },
                p.Where,
                clock,
                .. Either(i % 3 != 0, p.Who, p.Or).Select((who, n) => Group(who.Name, -570 + n * 540, 0, 530, 830,
                    new Shape { Color = Color.Clear }, AsOne(who.Looks).Sized(1.1f).At(0, 27), Flat("sign", 0, -350, 280, 100, "#FFE3E6", 40), Text(who.Name, 70, 0, -350, 260, weight: 800), RightMark(280, 100).At(0, -350), WrongSign(80)).Calls(quiz.OnSubjectClick)),
                Later("actions", AsOne([new Instead { of = clock }, Clock(p.Hour, p.Minute, 600, 300, 310), .. deeds])),
                does,
            ]));
        }), before]);

        // Gives back the same two, with the right one in front when "first" is true. The caller
        // passes i % 3 != 0, so counted from 0 the right one stands on the left in questions 1, 2
        // and 4, and second in 0 and 3: its side can't simply be learned.
        static T[] Either<T>(bool first, T right, T other) => first ? [right, other] : [other, right];
    }

    // The dragon sleeps beside one thing that shines, one that is loud, and one that says nothing.
    public Node V5()
    {
        // These places are shared by what lies there at first and by what takes over when it has
        // been found, so that the one covers the other exactly. Look at the numbers and not at the
        // names: "right" at 330 is between "left" at -130 and "middle" at 740.
        const float left = -130, middle = 740, right = 330, sky = 375, down = -20;
        // Stands in the scenery, and the drum's answer names it in an Instead, for the noise wakes
        // it: another dragon, with its ears covered, then sits at -680. It belongs to none of the
        // three spots, so it can't be chosen.
        var dragon = Tailed(-530, Pose.Sleep, 1.25f);
        // The sun is both the picture of spot "0" and the node its own answer replaces. The new
        // sun and its glow leave at 2.4, the moment the blind appears. The blind has six stripes,
        // 82 apart and 83 wide, so they overlap by 1 and cover 5 * 82 + 83 = 493, more than the
        // window's 470. The drum's answer draws the window anew with the same measures; keep the
        // two alike.
        var sun = Pic("☀️", left, sky, 180);
        Node[] scenery =
        [
            Window(left, 260, 470, 370, "#C98E5C", Landscape(Place.Street, .6f, 0, -110)),
            Table(525, Ground, 860, 130),
            dragon,
        ],
        answers =
        [
            // When it has been found, the blind comes down: later it would be silent, too.
            Spot("0", left, 260, 520, 420, sun,
                new Instead { of = sun }, Pic("soft light", left, sky, 520).Leaves(2.4f), Pic("☀️", left, sky, 210).Turns(60, 0, 3).Leaves(2.4f),
                AsOne(SideBySide(6, 82).Select((x, n) => Flat("blind", left + x, 260, 83, 394, n % 2 == 0 ? "#E8505B" : "#FFF3DC", 0))).Appears(2.4f)),
            Spot("1", middle, down, 400, 400, Pic("🥁", middle, down, 400),
                Pic("🥁", middle, down, 400).Trembles(), Pic("💥", middle - 120, 170, 120), Pic("💥", middle + 130, 200, 150), new Instead { of = dragon }, Tailed(-680, Pose.Ears, 1.2f),
                // The blind flies up, and the dog outside is loud, too.
                Window(left, 260, 470, 370, "#C98E5C", Landscape(Place.Street, .6f, 0, -110)), Friend("🐕", left - 60, Pose.Cheer, .72f, 60).Floating().Meant(), Pic("💥", left + 150, 360, 150)),
            Spot("2", right, down, 400, 400, Pic("goldfish-bowl", right, down, 400),
                Pic("goldfish-bowl", right, down, 400).Wobbles(6, .1f).Wobbles(6, .8f), Pic("🫧", right - 60, 150, 150).Moves(right - 60, 310, .1f, 1.6f)),
        ];
        string[] lines =
        [
            "It gives light to the whole town.",
            "Boom, boom! That's very loud.",
            "It opens its mouth, but no word comes out.",
        ];
        // Five talking pages, then the one scene in which three things are to be found. In the
        // talk, times that belong together are written out more than once: the bright lamp leaves
        // at 2.2, and the lamp that is off and the dark come at 2.2; the open door gives way to
        // the shut one at 1.1. Change them together, or there will be two lamps or none for a
        // while. The "0", "1" and "2" at the end are the names of the spots above.
        return TalksWithQuestions.Of(new C10_L09_V5(), Place.Theatre,
            [
                ([("owl", "The dragon is asleep. Make the stage dark and silent!")],
                    Staged(new(Place.Castle), Tailed(330, Pose.Sleep, 1.45f), Friend("owl", -560, Pose.Mouth, 1.35f))),
                ([("fox", "I'll turn off the bright lamp.")],
                    Staged(new(Place.Castle),
                        Lamp(250, 0, 720, 620).Leaves(2.2f), Pic(LampOff, 250, 0, 720).Appears(2.2f),
                        Friend("fox", -330, Pose.Point, 1.35f),
                        Flat("dark", 0, 0, 1920, 1080, "#0B123390", 0).Comes(2.2f))),
                ([("jun", "I'll close the door at the entrance.")],
                    Page(Place.Street, Mood.Night, Front(360, 1060), Stretched("scenery/open door", 360, -60, 420, 570).Leaves(1.1f), Stretched("scenery/door", 360, -60, 420, 570).Appears(1.1f), Friend("jun", -330, Pose.Push, 1.1f).FacingRight().AtIt().Moves(0, Ground, .2f, .9f))),
                ([("bear", "I'll only eat one crisp. CRUNCH!")],
                    Staged(new(Place.Castle, Mood.Night), Friend("bear", -120, Pose.Eat, 1.35f, holds: Crisp), Pic("crisps", 560, -200, 420), Pic("💥", 360, 230, 360).Comes(1.8f))),
                ([("pip angry", "Who's eating in my castle?")],
                    Staged(new(Place.Castle, Mood.Night), Tailed(-330, Pose.WakeUp, 1.3f), Friend("bear", 540, Pose.Hold, 1.3f, holds: "crisps").Feels(Feeling.Shy))),
            ],
            scenery, answers,
            ("Find something bright!", "0", lines), ("Find something noisy!", "1", lines), ("Find something silent!", "2", lines));
    }

    /// <summary>A sign over a door.</summary>
    static Node Arrow(float x, float turned) => AsOne(Box(x, 235, 170, 130, 20, "#FFFDF5", "#F3DFA8"), Pic("shape arrow #57C568", x, 235, 110).Turned(turned));

    // One evening from the street to the stage.
    public Node V6()
    {
        Node fox = Friend("fox", -640, Pose.Hold, 1.1f, holds: JamSandwich), bear = Friend("bear", -620, Pose.Stand, 1.1f), snail = Friend("snail", -560, size: 1.2f).FacingRight(),
            audience = Spot("audience", 730, -60, 340, 600, Friend("rabbit", 730, Pose.Clap, .85f));
        // Each question has its text, the name of the right spot, the page and a closing line. In
        // a spot, the first picture is what is seen before the choice, and what follows belongs to
        // the moment after it. That is why a look made of several pieces, such as a door with an
        // arrow, is wrapped in AsOne: unwrapped, its second piece would count as part of the
        // answer. The spots that are wrong have just that one picture.
        return AskOnPages(Place.Street, "panda",
            new("Where do we go in?", "entrance", Page(Place.Street, Mood.Evening,
                Flat("theatre", 330, 20, 1300, 720, "#F7C4A0", 20),
                Flat("roof", 330, 345, 1400, 80, "#B93A48", 20),
                AsOne(Lamps(330, 345, 1300)),
                Friend("rabbit", -860, Pose.Wave, .95f),
                snail,
                // Two boards nailed over it, an arrow into it, and one out of it.
                Spot("shut", -60, -20, 360, 660, AsOne(Stretched("scenery/door", -60, -95, 330, 500), Plank(-60, 0, 400, 60).Turned(16), Plank(-60, -170, 400, 60).Turned(-16))),
                Spot("entrance", 340, -20, 360, 660, AsOne(Stretched("scenery/door", 340, -95, 330, 500), Arrow(340, -90)),
                    Stretched("scenery/open door", 340, -95, 330, 500), Arrow(340, -90), new Instead { of = snail }, Friend("snail", -560, size: 1.2f).FacingRight().Moves(60, Ground, .1f, 3)),
                Spot("exit", 740, -20, 360, 660, AsOne(Stretched("scenery/door", 740, -95, 330, 500), Arrow(740, 90)))),
                "After you, Snail! We can wait."),
            new("<by=fox>When do we begin? Where can I read it?", "timetable", Staged(new(Place.Meadow),
                fox,
                Spot("book", -140, -210, 350, 350, Pic("📕", -140, -210, 340)),
                Spot("timetable", 360, -10, 460, 600, Pic(Jammy, 360, -10, 600), Pic(Timetable, 360, -10, 600), new Instead { of = fox }, Jammed(Friend("fox", -640, Pose.Shrug, 1.1f).Feels(Feeling.Yummy))),
                Spot("newspaper", 800, -210, 280, 360, Pic("📰", 800, -210, 320))),
                "It's three o'clock. The jam was Fox's!"),
            new("He isn't a real king, but he plays one.", "actor", Page(Place.Castle,
                Waits("owl", -600, wears: "cooks-hat"),
                Spot("actor", 0, -30, 420, 660, Friend("bear", 0, Pose.Promise, 1, wears: Crown),
                    Friend("bear", 0, Pose.Shrug, 1, wears: Crown).Feels(Feeling.Surprised), Pic(JamSandwich, 0, 620, 230).Turned(8).Moves(0, 375, .1f, .5f)),
                Waits("rabbit", 620, wears: "🎩")),
                "Bravo! Who threw the jam sandwich?"),
            new("Two are noisy, but you can't hear this one. What's he like?", "silent", Page(Place.Library, Mood.Night,
                Spot("singing", -560, -60, 420, 600, AsOne(Friend("pip", -560, Pose.Read, 1.25f), Pic("🎶", -390, 330, 170))),
                Spot("silent", 20, -60, 420, 600, AsOne(Friend("panda", 20, Pose.Read, 1.15f), Pic("💭", 190, 330, 170)), Friend("panda", 20, Pose.Read, 1.15f).Feels(Feeling.Asleep), Pic("💤", 260, 330, 220).Comes(.2f)),
                Spot("shouting", 600, -60, 420, 600, AsOne(Friend("bear", 600, Pose.Read, 1.1f), Pic("💥", 770, 330, 170)))),
                "Shh! He's asleep on page two."),
            new("This lamp thinks that it's the sun.", "bright", Staged(new(Place.Sea),
                bear,
                Spot("candle", 440, -190, 300, 400, Pic("🕯️", 440, -190, 380)),
                Spot("bright", -90, -90, 420, 500, Pic(LampOn, -90, -90, 500), Lamp(-60, -40, 640, -520),
                    new Instead { of = bear }, Pic("⛱️", -370, -110, 420), Friend("bear", -640, Pose.SitOnTheGround, 1.15f).Behind(Pic("🕶️", 0, 0, 0), .02f, .8f), Pic("🍹", -390, -300, 190)),
                Spot("torch", 800, -220, 280, 280, Pic("🔦", 800, -220, 300))),
                "Bear is on holiday now."),
            new("They're only practising. Their costumes aren't ready.", "rehearsal", Page(Place.Garden,
                Spot("play", -700, -60, 460, 600, AsOne(Friend("fox", -820, Pose.Stand, .85f, wears: Crown), Friend("owl", -590, Pose.Stand, .85f, wears: "cooks-hat"))),
                Spot("rehearsal", 60, -60, 800, 600,
                    AsOne(Friend("mei", -210, Pose.Read, .95f, wears: HalfCrown), Friend("bear", 60, Pose.Read, .9f, wears: HalfHat), Friend("jun", 330, Pose.Read, .95f, wears: HalfHood)),
                    new Instead { of = audience }, Friend("mei", -120, Pose.Head, 1, wears: HalfCrown).Feels(Feeling.Surprised), Pic("🌳", 480, 0, 640).Floating().Turns(38, .1f, .5f), Friend("bear", 240, Pose.SitOnTheGround, 1.05f, wears: HalfHat).Feels(Feeling.Surprised), Friend("jun", 760, Pose.Laugh, .95f, wears: HalfHood)),
                audience),
                "That's what a rehearsal is for. Once more!"));
    }
}

/*
 * Gives the lesson its cover, places, hosts, words and phrases, and builds two of its activities.
 * V6 is a text with gaps: the word in square brackets is the one left out, and Among offers three
 * words per sentence, in the order of the sentences and with the right one first. V7 asks who is
 * behind a curtain, and its pages are made by the local functions Hall, Framed and Stands. Of
 * finds the picture for a job's name and is used by V5 as well.
 */
using static Kestova.Camps.Jobs;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Every day Pip takes another hat out of the box, and her friends are glad when it's Sunday.</summary>
public sealed partial class C6_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What does she do?", "👩‍🚒");

    /// <summary>
    /// The order counts: the fourth to eighth entries are the places where V4 to V8 are set,
    /// street, playground, classroom, museum and street. Move an activity elsewhere and its entry
    /// should move too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Room,
        Place.Street,
        Place.Restaurant,
        Place.Street,
        Place.Playground,
        Place.Classroom,
        Place.Museum,
        Place.Street,
    ];

    /// <summary>
    /// Goes by the same order as Places. V5, V6 and V7 name jun, mei and fox themselves, the fifth,
    /// sixth and seventh here, so a new host has to be changed in both.
    /// </summary>
    public override string[] Hosts => ["owl", "pip", "robot", "mum", "jun", "mei", "fox", "bear"];

    /// <summary>
    /// Serves as the name of a picture, both for the word of the same spelling and for the hats on
    /// the middle hook in V5.
    /// </summary>
    const string Job = "job";

    /// <summary>
    /// The first text of each job is the name that Of and AtWork switch on and that the quizzes use
    /// as an answer. Spell one differently here and the compiler won't notice, as they are plain
    /// strings.
    /// </summary>
    public override Word[] Words =>
    [
        new("job", Job, "Three hats, three jobs!", "Mum has one, and Dad has one. They go to work every day."),
        new("firefighter", Firefighter, "She has a long ladder and a lot of water.", "Who comes with water, day and night?"),
        new("police officer", Officer, "She helps people on the road.", "A little girl can't cross the road. Who helps her?"),
        new("mechanic", Mechanic, "He makes old cars run again.", "Who is under the broken car?"),
        new("builder", Builder, "He puts brick on brick, up to the roof.", "Who needs a wall for a new house?"),
        new("waiter", "waiter", "He carries your soup, and he doesn't run.", "Tea for the lady, juice for the boy! Who brings them?"),
    ];

    public override Phrase[] Phrases => ["What does she do?", "She is a firefighter."];

    public override Phrase[] Tale => ["Pip is a builder on Monday and a waiter on Tuesday, and every day she has a new job.", "On Sunday she is just Pip."];

    // Jobs and their people, on a page of their own.
    public Node V6() => By(new C6_L03_V6(), () => FillTheGaps(("<by=mei>I'm drawing my family at work.",
        Page(Place.Classroom, Friend("mei", 0, Pose.Draw, 1.4f),
            // Her mum is on the paper.
            Box(-444, 92, 176, 246, 0, Color.White, Color.White), Box(-345, 196, 90, 100, 0, Color.White, Color.White), Pic("mum in a police cap", -444, 92, 230).Floating())), "<by=mei>Fox has rubbed out one word in each sentence. Help me!",
        ("My aunt is a [firefighter]. Smoke can't stop her.",
            View(Place.Street, 1.4f, 200, 40, Until(AsOne(Pic("smoke", 420, 0, 980), Friend(Firefighter, -260, Pose.Run, 1.2f, -460, "🧯").FacingRight()),
                Friend(Firefighter, -260, Pose.Cheer, 1.2f, -460), Friend("🐈", 380, Pose.Hug, 1.2f, -480), Pic("smoke", 640, 330, 260)))),
        ("My uncle is a [builder]. His walls are straight.",
            View(Place.Hills, 1.4f, -200, 40, Until(AsOne(Pic("half a house", 330, -60, 920).Floating(), Friend(Builder, -440, Pose.Carry, 1.2f, -450, Brick)),
                Pic("🏠", 330, -40, 900).Floating(), Friend(Builder, -440, Pose.Cheer, 1.2f, -450)))),
        ("Grandpa is a [mechanic]. All his cars sing.",
            View(Place.Street, 1.3f, 100, 40,
                Friend("grandpa", -640, Pose.Hold, 1.35f, -480, "🔧"),
                Pic("🚗", -120, -180, 560).Floating().Bobs(0, 30, .3f), Pic("🚙", 330, -200, 480).Floating().Bobs(0, 30, .6f),
                Pic("🎵", -140, 220, 230), Pic("🎵", 310, 180, 210))),
        ("My cousin is a [waiter]. Ten soups? Easy!",
            View(Place.Restaurant, 1.4f, 0, 40,
            [
                // They stand on one long tray over his head.
                Friend(Waiter, 0, Pose.Head, 1.25f, -560),
                Plank(0, 190, 1640, 40, "#C9D3E6"),
                .. SideBySide(10, 160).Select((x, i) => Pic("soup", x, 275, 180).Bobs(0, 14, .3f + i * .1f)),
            ])),
        ("My mum is a [police officer]. Fast cars don't like her.",
            View(Place.Street, 1.5f, 200, 40, Friend("mum", -360, Pose.Refuse, 1.12f, -450, wears: "police cap"), Until(Pic("🏎️", 400, -60, 760).Floating(),
                Friend("snail", 400, Pose.Shrug, 1.1f, -185), Pic("🏎️", 400, -60, 760).Floating()))),
        ("I paint all day. That's my [job]!", Page(Place.Classroom, Until(Friend("mei", 0, Pose.Paint, 1.4f), Friend("mei", -330, Pose.Cheer, 1.4f), Friend("fox", 360, Pose.Shrug, 1.25f).Dressed(shirt: "#6FCB7A")))))).WithEmptyGaps()
        .Among(("firefighter", "farmer", "waiter"), ("builder", "singer", "doctor"), ("mechanic", "pilot", "farmer"), ("waiter", "builder", "dentist"), ("police officer", "teacher", "mechanic"), ("job", "name", "friend"));

    // A curtain hangs before each picture. Who is in it? They climb into their own.
    public Node V7()
    {
        // The x shared by picture, curtain and golden frame, which also share y = 100. Picture and
        // curtain are both 880 by 600, and the frame is 960 by 680, so 40 of gold shows on every
        // side.
        const float photo = -440;
        // One of the two who weren't in the picture. Inside V7 this name hides the constant
        // Stands, and their size, .78, is smaller than in V5 so that three fit beside the frame.
        static Node Stands(string name, float x) => Spot(name, x, -80, 290, 560, AtWork(name, x, .78f, -390), Friend(Of(name), x, Pose.Cheer, .78f, -390));
        // The mask rounds the corners and cuts off what reaches over the edge, so a figure may be
        // bigger than the picture. The places of the pieces count from the picture, not from the
        // hall: x = 0 is its middle.
        static Node Framed(Place place, params IEnumerable<IPiece?> picture) => Group("picture", photo, 100, 880, 600, [new Mask { Radius = 16 }, Landscape(new(place), .6f), .. picture]);

        // Whoever it was isn't in the room any more, but in the picture.
        static Node Hall(float x, string who, (string Left, string Right) others, int at, Node there)
        {
            // Sixteen strips stand 55 apart and are 57 wide. The overlap of 2 leaves no slit to
            // peep through, and 15 * 55 + 57 = 882 just covers the 880 of the picture. Below, at
            // picks the place of the right one out of three, so it must be 0, 1 or 2, and the
            // others take what is left from left to right: with 1 they get 180 and 810. The right
            // one has no second figure; ComesAlive is added to its "right" node and is given the
            // curtain and the picture.
            var curtain = Group("curtain", photo, 100, 880, 600, SideBySide(16, 55).Select((x, i) => Box(x, 0, 57, 600, 0, i % 2 == 0 ? "#D14A66" : "#B33450", "#8E2440")));
            float[] places = [180, 495, 810];
            var gone = Spot(who, places[at], -80, 290, 560, AtWork(who, places[at], .78f, -390));
            gone["right"].Add(new ComesAlive { Waits = curtain, Does = Later(there) });
            var (one, other) = (places.Where((_, i) => i != at).First(), places.Where((_, i) => i != at).Last());
            return View(Place.Museum, 1.25f, x, 0,
                Group("golden frame", photo, 100, 960, 680, new Shape { Color = "#F2B233", Bottom = "#D98A1E", Radius = 30, Shadow = 16, Touchable = false }),
                curtain, there, gone, Stands(others.Left, one), Stands(others.Right, other));
        }

        (string Line, string Answer, string Right, string Wrong, Node Page)[] asked =
        [
            ("She isn't afraid of smoke. What does she do?", "firefighter", "Yes! She is a firefighter.", "Smoke? She is a firefighter.",
                Hall(0, "firefighter", ("waiter", "police officer"), 1,
                    Framed(Place.Street, Friend(Firefighter, 0, Pose.Cheer, .8f, -290), Pic("💦", 290, 130, 230)))),
            ("He smiles, and he says, \"Here you are!\" What does he do?", "waiter", "Right, he is a waiter. It's tomato soup!", "He brings soup. He is a waiter.",
                Hall(-200, "waiter", ("builder", "mechanic"), 0,
                    Framed(Place.Restaurant, Friend(Waiter, -100, Pose.Bow, 1, -330), Pic("soup", 210, -160, 300)))),
            ("His hands are black when he comes home. What does he do?", "mechanic", "Yes, he is a mechanic. Poor towel!", "It's engine oil. He is a mechanic.",
                Hall(200, "mechanic", ("builder", "waiter"), 2,
                    Framed(Place.Bathroom, Pic("an oily towel", 190, 0, 480), Friend(Mechanic, -220, Pose.Shrug, .85f, -330)))),
            ("She has a fast car with a blue light. What does she do?", "police officer", "Right, she is a police officer.", "A blue light! She is a police officer.",
                Hall(-100, "police officer", ("firefighter", "waiter"), 1,
                    Framed(Place.Street, PoliceCar(Officer, 0, -30, .85f).Bobs(0, 14, .2f)))),
            ("Who is having lunch on his own wall?", "builder", "Yes! The builder is sitting up there.", "It's his wall. He is a builder.",
                Hall(100, "builder", ("mechanic", "waiter"), 0,
                    Framed(Place.Hills, Wall(0, -310, 4, 1, 240), Friend(Builder, 0, Pose.SitOnTheGround, .62f, -95, "🥪").Feels(Feeling.Yummy)))),
        ];
        // The part needs room for as many pictures as there are questions, and its texts and
        // voices are both made from Right, in the order of asked. A sixth question therefore needs
        // nothing but a new row above.
        var scene = By(new C6_L03_V7 { data = new Sprite?[asked.Length], rText = [.. asked.Select(a => a.Right)], right = Spoken(asked.Select(a => a.Right)) },
            () => AskOnPages(Place.Museum, "fox", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Page))]));
        // QuestionPage is given the line, the answer and the page, but not the words for a wrong
        // choice, so the questions are set again here with Wrong. That has to wait until By has
        // returned the scene, because the part is looked up in it. The order must stay that of the
        // pages.
        scene.Get<C6_L03_V7>()!.problems = [.. asked.Select(a => Ask(a.Line, a.Answer, a.Wrong))];
        return scene;
    }

    /// <summary>
    /// The waiter is the last arm, so "waiter" and any name that isn't listed both give him. AtWork
    /// ends the same way, which keeps the two figures of a Spot the same person.
    /// </summary>
    static string Of(string job) => job switch { "firefighter" => Firefighter, "police officer" => Officer, "mechanic" => Mechanic, "builder" => Builder, _ => Waiter };
}

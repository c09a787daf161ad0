/*
 * Builds five picture scenes of a word lesson for children, one for each public method, which
 * hands back the root Node of a finished tree. A question names its answer as a string, and the
 * Spot with the same name in its picture is the right one, so both strings must change together.
 * The nodes given to a Spot after its first picture belong to the moment when it is found. V5 and
 * V8 build the scene first and then change the questions held by their part, while V6 fills its
 * part before the scene is put together. V7 and V9 hand their pages straight to AskOnPages. Places
 * are measured from the middle of the page, with y growing upwards, and many friends stand at
 * about -400.
 */
using static Kestova.Camps.OwnAnswersScenes;

namespace Kestova.Camps;

// Everybody has plans, and nobody wants to go.
public sealed partial class C12_L24
{
    /// <summary>
    /// Asks five questions, each kept beside the name of the friend who speaks it, because a
    /// QuestionPage is made here without a speaker. Four of the right Spots bring a whole View as
    /// their found picture, and those pages call CoveredByItsAnswer. The hug brings only a few
    /// nodes that lie on the same picture, so its page goes without that call.
    /// </summary>
    public Node V5()
    {
        // The end of the strip is rolled up, and when it is found it looks at us.
        static Node Roll(float x, float y) => Box(x, y + 130, 330, 64, 32, "#FBDDAE", "#DFA062");
        // The roll comes first, so that the face lies on top of it, and only the face wobbles.
        // Roll adds 130 to y, so the caller gives a point 120 below the strip's last one: the
        // strip ends at (750, 110), End gets (750, -10), and the box is centred at 120, just over
        // the end of the paper. Move both together.
        static Node End(float x, float y) => AsOne(Roll(x, y), Face(x, y).Wobbles(7, .3f).Wobbles(7, 1.2f));
        (string Who, QuestionPage Page)[] asked =
        [
            ("mouse", new QuestionPage("Pip is reading and reading, and it never ends! Find the speech!", "speech",
                View(Place.Theatre, Mood.Night, 1.3f, Reads(-740, Feeling.Worried),
                    Spot("ball", 400, -60, 360, 700, AsOne(Pic("⚽", 400, -265, 300), Friend("mouse", 400, Pose.Dance, 1, -155).Meant())),
                    Spot("drum", 765, -60, 360, 700, Friend("rabbit", 765, Pose.Drum, 1, -400)),
                    // It can't lie still.
                    Spot("speech", -60, -110, 620, 560, AsOne(Strip(330, (-745, -168, 150), (-740, -260, 135), (-640, -325, 110), (-440, -325, 115), (-230, -310, 150), (-70, -190, 220), (-20, -20, 280), (-20, 130, 290)), Roll(-20, 10)),
                        View(Place.Theatre, Mood.Night, 1.2f, Reads(-760, Feeling.Surprised),
                            Friend("panda", -270, Pose.SitOnTheGround, .95f, -400).Feels(Feeling.Asleep), Friend("rabbit", 290, Pose.SitOnTheGround, .9f, -400).Feels(Feeling.Asleep), Pic("💤", 20, 300, 200).Comes(.4f),
                            Strip(300, (-765, -168, 150), (-760, -260, 135), (-670, -325, 105), (-530, -230, 95), (-450, -50, 95), (-390, 120, 95), (-270, 190, 95), (-150, 120, 95), (-80, -50, 95), (10, -150, 95), (100, -50, 95), (170, 120, 95), (290, 190, 95), (410, 120, 95),
                                (470, -60, 100), (540, -240, 120), (670, -250, 170), (740, -90, 230), (750, 110, 240)), End(750, -10)))).Stays(),
                "I'm a very long speech!").CoveredByItsAnswer()),
            ("bear", new("Two friends are holding each other tightly. Find the hug!", "hug",
                View(Place.Party, Mood.Night, 1.2f, Spot("dance", -710, -40, 400, 680, Friend("jun", -710, Pose.Dance, 1.1f, -400)), Spot("music", -290, -40, 400, 680, Friend("rabbit", -290, Pose.Drum, 1, -400)),
                    Spot("hug", 360, -40, 760, 700, Together("fox", Pose.Hug, "bear", 360, 1.15f, -400), Together("fox", Pose.Hug, "bear", 360, 1.2f, -400), Pic("❤️", 360, 380, 230).Comes(.2f), Late(860, .8f))), "Five more minutes, please.")),
            ("fox", new QuestionPage("Panda is thinking of the summer. Find the memory!", "memory",
                View(Place.Snow, Mood.Evening, 1.3f, Friend("panda", -700, Pose.Hold, 1.15f, -400, "tea").PutsOn("🧣"), Spot("sledge", "🛷", 270, -240, 400), Spot("snowman", "⛄", 720, -180, 440),
                    Spot("memory", -210, 190, 700, 480, Thought(Summer, -190, 210, 620, 390),
                        // It's so warm that it melts the snow.
                        View(Place.Beach, Mood.Day, 1.3f, Pic("⛱️", -620, -90, 620), Friend("panda", -150, Pose.Hold, 1.4f, -400, "🍦").PutsOn("🧣"), Oval(500, -380, 720, 100, "#E4F5FF", "#A9D8F7"), Pic("⛄", 500, -70, 680).Moves(500, -150, .8f, 2).Grows(.76f, .8f, 2)))).Stays(),
                "I'm a memory. Oh dear, the snowman is too hot!").CoveredByItsAnswer()),
            ("mouse", new QuestionPage("It has a gold star, and Owl is proud. Find the certificate!", "certificate",
                View(Place.Museum, Mood.Evening, 1.2f, Friend("owl", -330, Pose.Stand, 1.05f, -400).Feels(Feeling.Proud),
                    Spot("hat", -745, -60, 380, 700, Friend("mouse", -745, Pose.Stand, 1.5f, -400, wears: "paper-hat")),
                    Spot("boat", 760, -60, 380, 700, Friend("rabbit", 760, Pose.Hold, 1.05f, -400, "paper boat")),
                    Spot("certificate", 210, 90, 620, 560, Pic(Certificate, 210, 100, 640),
                        View(Place.Museum, Mood.Day, 1.6f, Friend("owl", 0, Pose.Hold, 1.55f, -400, Certificate).Feels(Feeling.Proud), Friend("mouse", -620, Pose.Clap, 1.6f, -400, wears: "paper-hat"), Friend("rabbit", 620, Pose.Clap, 1.15f, -400), new Confetti()))),
                "I'm a certificate. Look how my star shines!").CoveredByItsAnswer()),
            ("snail", new QuestionPage("I climbed to the top. This is a success! Find it!", "success",
                View(Place.Mountains, Mood.Evening, 1.2f,
                    Spot("tent", -560, -150, 700, 520, AsOne(Near("blue tent", -520, -60, 900), Friend("panda", -600, Pose.SitOnTheGround, 1, -410).Feels(Feeling.Asleep))),
                    Spot("success", 370, 0, 1000, 860, AsOne(Peak(370, -450, 1), Near("bush", 0, -390, 420), Near("bush", 810, -370, 460), Pic("🚩", 90, 140, 360).Mirrored(), Friend("snail", 400, Pose.Stand, 1.05f, 160)),
                        View(Place.Mountains, Mood.Day, 1.5f, Pic("soft light", 0, 200, 1500), Peak(0, -480, .9f), Pic("🚩", -215, 85, 330).Mirrored(), Friend("snail", 40, Pose.Cheer, 1.15f, 65),
                            Friend("fox", -760, Pose.Clap, 1.1f, -400), Friend("mouse", -440, Pose.Clap, 1.1f, -410), Friend("bear", 400, Pose.Cheer, 1.1f, -400), Friend("panda", 760, Pose.Clap, 1.05f, -400), new Confetti()))),
                "What a success! And the view is wonderful!").Or(Doing("bear", Pose.Eat)).CoveredByItsAnswer()),
        ];
        // The part is kept in a variable, because its problems are needed again once AskOnPages
        // has returned.
        var part = new LookThenTap();
        // Who is dropped here and only the pages go in, with owl as the one name for the whole
        // quiz. The order of asked is kept, and the loop below relies on that.
        var quiz = AskOnPages(part, Place.Party, "owl", [.. asked.Select(a => a.Page)]);
        // Zip pairs by position and stops at the shorter list without an error. The first problem
        // therefore has to be the one made from the first page, or a question would get another
        // friend's voice and words.
        foreach (var (problem, a) in part.problems.Zip(asked))
        {
            // Replaces the question's audio with the same line, spoken by this page's own friend.
            // The first problem, for example, gets the line about Pip's reading in the mouse's
            // voice. It must run after AskOnPages, as there are no problems made from these pages
            // before it.
            problem._questionAudio = Spoken(a.Page.Line, a.Who);
            // The exclamation mark only quiets the compiler and checks nothing at run time. It
            // holds because the five pages above all pass a reply as their last text, so a new
            // page in this list needs one too.
            problem._extraAudio = Spoken(a.Page.Reply!, a.Who);
        }
        // The scene was built before the voices were changed, and it isn't built again: the loop
        // wrote to the problem objects that the part itself holds.
        return quiz;

        // Draws the same three ovals for each side, with the light last so that it lies on the
        // eye. The eyes sit 42 from the middle and the outer ovals 42 * 1.7 = 71.4. The light is
        // moved 6 to the left in both eyes, so it is not mirrored. Path strings count y downwards,
        // unlike the page, so the mouth's control point of 30 pulls its middle 15 below its ends,
        // which makes a smile.
        static Node Face(float x, float y) => AsOne(
            [.. new[] { -42, 42 }.SelectMany(side => new[] { Oval(x + side * 1.7f, y - 34, 44, 28, "#FF8FA3B0"), Oval(x + side, y, 36, 50, "#3B2A33"), Oval(x + side - 6, y + 11, 13, 16, Color.White) }),
                Stroke("M -24 0 Q 0 30 24 0", 9, "#3B2A33").At(x, y - 36)]);
    }

    // They sit before the eyes, and their band is behind the head.
    static Node Goggled(string who, float x, Pose pose, float size, float y = -400)
    {
        // The goggles start with no place and no size, so they depend on the call to Behind for
        // both. The duck is known only by its emoji: a caller who passes the word duck would get
        // the numbers meant for the other friends.
        var (friend, mask, isDuck) = (Friend(who, x, pose, size, y), Pic("goggles", 0, 0, 0), who == "🦆");
        // The duck's head needs its own offset, .17 where the others take -.12, while .72 is
        // shared. This has to come before the shift below, which starts from the position the mask
        // has by then.
        friend.Behind(mask, isDuck ? .17f : -.12f, .72f);
        // The shift is a share of the friend's height and not a fixed number, so it still fits
        // when the duck is drawn larger or smaller. For a duck 500 high it is .16 * 500 = 80 to
        // the left.
        if (isDuck) mask.Position -= new Vector2(.16f * friend.Height, 0);
        // Only the friend is handed back, since Behind has tied the goggles to it. Callers can
        // therefore go on with Meant, Floating or a Spot as with a plain friend, and the goggles
        // go along.
        return friend;
    }

    /// <summary>
    /// Both ovals grow with wide, so one number sizes the crater. With 300 the rim is 300 by 78 and
    /// the hole 252 by 57. The rim's middle lies 6 higher, which leaves 16.5 of it showing above
    /// the hole but only 4.5 below, and so we seem to look in from the front. The hole must come
    /// second, or the rim would hide it.
    /// </summary>
    static Node Crater(float x, float y, float wide) => AsOne(Oval(x, y + 6, wide, wide * .26f, "#FFC08C", "#DB8350"), Oval(x, y, wide * .84f, wide * .19f, "#A94F33", "#C96B42"));

    /// <summary>
    /// Shows seven plans as talks and then asks four questions, each with two right friends. An
    /// answer is written as two Spot names with a comma and no space, such as "bear,panda". In each
    /// question the two right Spots have a second picture, in which the friend is dressed or ready,
    /// and the two wrong ones have only the first. Whoever adds a question must give it a
    /// background, its Spots and a last page, because the scene takes one of each.
    /// </summary>
    public Node V6()
    {
        (string Who, string Line, Node Page)[] plans =
        [
            ("mei", "What are you going to do next?", View(Place.Garden, Mood.Day, 1.6f, Friend("mei", -460, Pose.Hold, 1.5f, -400, "🎤"), Pic("🧳", 380, -230, 430), Friend("fox", 380, Pose.SitOnTheGround, 1, -90).Feels(Feeling.Laughs).Meant(), Pic("🧦", 640, -330, 170), Pic("🎩", 110, -320, 190))),
            ("fox happy", "I've learnt so much! I'm going to dive with Duck.", View(Place.River, Mood.Day, 1.3f, Goggled("fox", -260, Pose.Cheer, 1.35f), Goggled("🦆", 400, Pose.Stand, 1.6f))),
            ("bear proud", "I'm going to open a bakery with Panda.", View(Place.Kitchen, Mood.Day, 1.4f, Friend("bear", -340, Pose.Hold, 1.25f, -400, "🍞", "cooks-hat"), Friend("panda", 340, Pose.Beg, 1.15f, -400, wears: "cooks-hat"))),
            ("panda hungry", "I'm going to eat there.", View(Place.Kitchen, Mood.Day, 1.8f, Friend("panda", -200, Pose.Eat, 1.2f, -400, "🥐", "cooks-hat"), Table(480, -420, 620, 250), Pic("🥖", 400, -60, 330), Pic("🥐", 620, -90, 250))),
            ("mouse proud", "I'm going to fly to Mars with Snail.", View(Place.Space, Mood.Day, 1.2f, InSpace(Friend("mouse", -680, Pose.PointUp, 1.5f, -400), 1.5f), SnailInSpace(-160, 1.2f), Pic("Mars", 690, 300, 760), Ready(330, -10, 740))),
            ("rabbit happy", "I'm going to make music with Jun.", View(Place.Street, Mood.Evening, 1.3f, Friend("rabbit", -260, Pose.PlayTheTrumpet, 1.1f, -400), Friend("jun", 420, Pose.Drum, 1.1f, -400))),
            ("owl cries", "I'm going to miss you all.", View(Place.Garden, Mood.Evening, 1.3f, Friend("bear", -330, Pose.Beg, .95f, -290), Friend("panda", 330, Pose.Beg, .95f, -290), Friend("fox", -680, Pose.Beg, 1.05f, -400), Friend("mouse", 600, Pose.Beg, 1.35f, -400), Friend("owl", 0, Pose.Cry, 1.15f, -410), Late(900, .7f))),
        ];
        // The houses on both sides of the street, and who lives there.
        static Node Houses(Color wall) => AsOne(new[] { -700, 700 }.Select(x => AsOne(Box(x, 90, 520, 960, 0, wall, wall.Darker(.12f)), Box(x, -365, 540, 50, 10, wall.Darker(.25f)))));
        // The sill is drawn after the frame and the flowers after the sill, so each stands in
        // front of the one before. The frame is 430 high around 170 and ends at -45, and the sill,
        // 40 high around -66, begins at -46, so they meet. Callers pass -700 or 700, the same
        // middles that Houses uses for its walls.
        static Node Window(Node who, float x) => AsOne(Framed(View(Place.Bedroom, Mood.Evening, 1.8f, who), x, 170, 380, 430), Box(x, -66, 460, 40, 12, "#F4E6D2", "#C9B08E"), Pic("💐", x - 110, -20, 120), Pic("💐", x + 110, -20, 120));
        // The friend is very large and stands at -900, far below the usual -400, so the small
        // window shows the upper part and not the feet. Smaller sizes need a higher y, or the face
        // leaves the frame.
        static Node Awake(string who) => Friend(who, 0, Pose.Ears, 2.3f, -900).Feels(Feeling.Surprised).Meant();
        // Who is found is ready for it, and when both are found, they do it.
        (string Line, string Answer, string Told, Node There, Node[] Who, Node Done)[] asked =
        [
            ("Who's going to open a bakery? Find two!", "bear,panda", "Bear is baking the bread, and Panda is eating it.", View(Place.Kitchen, Mood.Day, 1.4f),
                [
                    Spot("bear", -700, -60, 420, 700, Friend("bear", -700, Pose.Stand, 1.1f, -410), Friend("bear", -700, Pose.Hold, 1.2f, -410, "🍞", "cooks-hat").Feels(Feeling.Proud)),
                    Spot("panda", 240, -60, 420, 700, Friend("panda", 240, Pose.Stand, 1.1f, -410), Friend("panda", 240, Pose.Eat, 1.2f, -410, "🥐", "cooks-hat")),
                    Spot("mouse", -230, -60, 420, 700, Friend("mouse", -230, Pose.Stand, 1.3f, -410)),
                    Spot("owl", 700, -60, 420, 700, Friend("owl", 700, Pose.Stand, 1.15f, -410)),
                ],
                View(Place.Market, Mood.Evening, 1.3f, Friend("bear", -660, Pose.Hold, 1.1f, -400, "🍞", "cooks-hat"), Table(-110, -420, 620, 230), Pic("🥖", -250, -70, 330), Pic("🥐", 40, -90, 270), Pic("🍞", -100, 110, 270), Friend("panda", 530, Pose.Eat, 1.4f, -410, "🥐", "cooks-hat"))),
            ("Who's going to dive? Find two!", "fox,duck", "Splash! Hello, Octopus!", View(Place.Sea, Mood.Day, 1.3f, [Flat("wave", 0, -440, 2000, 460, "#4FB4EA", 0),
                .. SideBySide(4, 480).Select(x => Box(x + 60, -460, 60, 240, 12, "#A9652F")), Box(90, -345, 1800, 100, 20, "#E2A56C", "#C98A4A")]),
                [
                    Spot("fox", -580, 0, 420, 680, Friend("fox", -580, Pose.Stand, 1.05f, -305), Goggled("fox", -580, Pose.Cheer, 1.05f, -305)),
                    Spot("duck", -130, -20, 440, 640, Friend("🦆", -130, Pose.Stand, 1.25f, -305), Goggled("🦆", -130, Pose.Stand, 1.25f, -305)),
                    Spot("panda", 320, 0, 400, 680, Friend("panda", 320, Pose.Stand, 1.05f, -305)),
                    Spot("snail", 750, -120, 400, 440, Friend("snail", 750, Pose.Stand, 1.2f, -305)),
                ],
                View(Place.UnderSea, Mood.Day, 1.3f, Friend("🐙", 60, Pose.Cheer, 1.7f, -400), Goggled("fox", -560, Pose.Swim, 1.2f, -60).Meant(), Goggled("🦆", 690, Pose.Stand, 1.2f, 0).Floating().Meant())),
            ("Who's going to fly to Mars? Find two!", "mouse,snail", "They're on Mars, and Snail was there first!", View(Place.Hills, Mood.Evening, 1.2f, Ready(-30, 10, 660)),
                [
                    Spot("panda", -770, -60, 340, 700, Friend("panda", -770, Pose.Stand, 1.05f, -400)),
                    Spot("owl", 350, -60, 340, 700, Friend("owl", 350, Pose.Stand, 1.1f, -400)),
                    Spot("mouse", 740, -60, 380, 700, Friend("mouse", 740, Pose.Stand, 1.25f, -400), InSpace(Friend("mouse", 740, Pose.Cheer, 1.25f, -400), 1.25f)),
                    Spot("snail", -410, -190, 360, 440, Friend("snail", -410, Pose.Stand, 1.1f, -400), SnailInSpace(-410, .9f).Bobs(0, 50, .1f)),
                ],
                View(Place.Space, Mood.Day, 1.2f, Box(0, -330, 2000, 560, 0, "#F0A06A", "#C4603A"), Crater(-330, -120, 300), Crater(260, -140, 220), Crater(700, -330, 360), Pic("🌍", 250, 330, 260), Pic("🚩", 660, -80, 520), SnailInSpace(-60, 1.45f), InSpace(Friend("mouse", -640, Pose.Run, 1.4f, -400), 1.4f))),
            ("Who's going to make music? Find two!", "rabbit,jun", "Now the whole street is awake!", View(Place.Street, Mood.Evening, 1.3f),
                [
                    Spot("bear", -710, -40, 420, 720, Friend("bear", -710, Pose.Stand, 1.1f, -400)),
                    Spot("rabbit", -250, -40, 420, 720, Friend("rabbit", -250, Pose.Stand, 1.15f, -400), Friend("rabbit", -250, Pose.PlayTheTrumpet, 1.15f, -400)),
                    Spot("jun", 230, -40, 420, 720, Friend("jun", 230, Pose.Stand, 1.15f, -400), Friend("jun", 230, Pose.Drum, 1.15f, -400)),
                    Spot("owl", 700, -40, 420, 720, Friend("owl", 700, Pose.Stand, 1.15f, -400)),
                ],
                View(Place.Street, Mood.Night, 1.3f, Houses("#6F5A86"), Window(Awake("bear"), -700), Window(Awake("owl"), 700), Friend("rabbit", -290, Pose.PlayTheTrumpet, 1.25f, -400), Friend("jun", 330, Pose.Drum, 1.2f, -400))),
        ];
        // Talks and problems come from the same arrays as the pages below, in the same order, so
        // talk 3 belongs to page 3. A plan's Who may carry a mood after the name, as in "fox
        // happy", and the whole string goes to Turn.
        var part = new C12_L24_V6
        {
            talks = [.. plans.Select(p => Turn((p.Who, p.Line)))],
            problems = [.. asked.Select(q => AskAndReply(q.Line, q.Answer, q.Told))],
        };
        // The Spots were made before there was a part, so they get their click handler only now,
        // sixteen in all. The result of Calls is dropped, which works because it changes the Spot
        // itself. It also needs asked to be an array: a lazy query would build new Spots when the
        // scene reads it again, and those would have no handler.
        foreach (var spot in asked.SelectMany(q => q.Who)) spot.Calls(part.OnButtonClick);
        // Only the first plan's page is there from the start, and the others are wrapped in Later.
        // After the plans come the backgrounds, the Spots over them and the last pages, three
        // lists that all follow asked, so the same index means the same question in each. The
        // names "ButtonPanel", "QuizPanel" and "right" are plain strings, and the compiler won't
        // notice a wrong one.
        return On(Place.Garden, Scene(part,
        [
            .. plans.Select((p, i) => i == 0 ? p.Page : Later(p.Page)),
            WithEachQuestion(asked.Select(q => q.There)).Fill(),
            Later("ButtonPanel", WithEachQuestion(asked.Select(q => AsOne(q.Who.Select(who => AsOne(who)))))),
            Later("QuizPanel", new Node { With = { asked.Select(q => Later(Views.AsPage(Later("right", q.Done)))) } }.Fill()),
        ]));
    }

    /// <summary>
    /// Tells of four ways to keep in touch and then asks about them. The phone, the letter, the
    /// balloon and the train in the looks come back as the four right answers, so a change to a
    /// look often needs one in its question. The three local functions draw around a given x, which
    /// lets a whole group be moved with one number.
    /// </summary>
    public Node V7()
    {
        // One can see her in it.
        static Node Screen(float x) => AsOne(Box(x, 30, 760, 920, 70, "#3B4468", "#232A47"), Photo(View(Place.Hills, Mood.Day, 1.6f, Friend(Amina.Head, 0, Pose.Laugh, 1.65f, -430)), x, 30, 690, 830));
        // Three balloons lift him and his armchair.
        static Node Flying(float x) => AsOne([.. SideBySide(3, 290).SelectMany(at => new[] { Cord("#F4F8FF", 8, new(x + at, at == 0 ? 280 : 190), new(x + at * .75f, -190)), Pic("plain balloon", x + at, at == 0 ? 390 : 300, 270).Lit("#FF5A64") }),
            Pic("armchair", x, -270, 600), Friend("bear", x, Pose.Sit, .85f, -430, wears: "bike-helmet").Feels(Feeling.Laughs).Meant()]);
        // She sits in the train already, on a red seat.
        static Node Carriage(float x) => AsOne([.. new[] { -400, -200, 330 }.SelectMany(at => new[] { Oval(x + at, -345, 190, 190, "#5E6780", "#3B4468"), Oval(x + at, -345, 90, 90, "#DDE6F5", "#AEB9CE") }),
            Box(x, 70, 1300, 760, 60, "#4A93D6", "#2D67A3"), Box(x, -215, 1300, 46, 10, "#F4F8FF", "#CBD9EC"),
            Framed(View(Place.LivingRoom, Mood.Day, 1.8f, Box(0, 0, 2400, 1600, 0, "#FBEFD2", "#EBD3A6"), Box(-60, -150, 620, 760, 120, "#F0656B", "#B9404B"), Friend(Amina.Head, 0, Pose.Wave, 2.6f, -1020).Meant()), x - 200, 140, 640, 480),
            Box(x + 360, 60, 270, 680, 30, "#FFD65C", "#E0A92F"), Box(x + 360, 190, 180, 300, 24, "#CFEBFB", "#8FC6E8"), Oval(x + 265, -40, 30, 60, "#8A6A20")]);
        // The part is made in place, as nothing here needs it later. CoveredByItsAnswer is put on
        // all four pages by the Select at the end, so each right Spot has to bring a full View as
        // its found picture. Names count only within their own page: "letter" is a wrong choice in
        // the first question and the right answer in the second. LooksFirst is chained last but
        // holds what is seen before the questions.
        return AskOnPages(new C12_L24_V7(), Place.Station, "pip", [.. new QuestionPage[]
        {
            new QuestionPage("I want to hear Amina. What do I need?", "phone", View(Place.Street, Mood.Night, 1.4f, Friend("pip", -640, Pose.Listen, 1.6f, -400), Table(310, -420, 1240, 190), Other("letter", "💌", 10, 10, 520),
                Spot("phone", 600, 60, 500, 600, Pic("📱", 600, 60, 580).Wobbles(7, .3f).Wobbles(7, 1.1f), View(Place.Street, Mood.Night, 1.8f, Friend("pip", -500, Pose.Phone, 1.5f, -400), Screen(360)))), "Hello? Yes! She's laughing already.") { Wrong = "I can talk into it." }.Or("📷"),
            new QuestionPage("I've written to Amina. What can Snail carry?", "letter", View(Place.Garden, Mood.Day, 1.3f, Friend("snail", -660, Pose.Stand, 1.3f, -400), Other("parcel", "📦", -180, -210, 380), Other("suitcase", "🧳", 660, -210, 380),
                Spot("letter", 240, -210, 400, 400, Pic("💌", 240, -210, 380),
                    View(Place.Snow, Mood.Evening, 1.4f, AsOne(Friend("snail", -330, size: 1.9f, y: -400), Pic("💌", -410, 110, 290)).Moves(60, 0, .1f, 1.5f), Friend(Amina.Head, 600, Pose.Clap, 1.4f, -400)))), "It's there, and it's only winter!") { Wrong = "It's small and light." },
            new("It's round, and the wind can carry it. What is it?", "balloon", View(Place.Hills, Mood.Evening, 1.2f, Pic("🌬️", -330, 330, 330), Other("wheel", "🛞", -620, -170, 480), Other("kite", "🪁", -90, -140, 520),
                Spot("balloon", 420, 60, 640, 860, AsOne(Pic("🎈", 420, 110, 760), Pic("💌", 225, -290, 300)),
                    View(Place.Sea, Mood.Day, 1.2f, Box(0, 0, 2000, 1200, 0, "#5DB4F2", "#D9F2FF"), Friend("🐦", -560, Pose.Fly, 1.3f, -190).Floating().Meant(), Flying(330).Bobs(0, 40, .1f, .9f), AsOne(SideBySide(4, 560).Select(x => Near("cloud", x, -470, 900)))))), "Three balloons can carry Bear!") { Wrong = "It's round and light." },
            new QuestionPage("I want to visit Amina today. What's the fastest way?", "visit", View(Place.Mountains, Mood.Day, 1.2f, Friend("pip", -180, Pose.Think, 1.4f, -400), Pic("🧳", 90, -270, 290), Spot("snail", -650, -170, 560, 480, Friend("snail", -650, Pose.Cheer, 1.35f, -400)),
                Spot("visit", 540, -60, 740, 720, Pic("🚂", 540, -60, 740),
                    View(Place.Station, Mood.Evening, 1.4f, Friend("pip", -400, Pose.Dance, 1.6f, -400), Friend(Amina.Head, 160, Pose.Dance, 1.35f, -400), Pic("🧳", 680, -220, 400)))), "Now we can dance together!") { Wrong = "I'd be there next year!" }.Or("🐢"),
        }.Select(asked => asked.CoveredByItsAnswer())])
            .LooksFirst(
                ([("pip worried", "What are we going to do next? How shall we keep in touch?")], View(Place.Station, Mood.Day, 1.4f, Friend("pip", -560, Pose.Beg, 1.55f, -410),
                    Carriage(430))),
                ([(Amina.Head, "Call me! I'm awake when you're asleep.")], View(Place.Hills, Mood.Day, 1,
                    Photo(View(Place.Hills, Mood.Day, 1.4f, Friend(Amina.Head, 0, Pose.Phone, 1.4f, -400), Pic("☀️", 320, 350, 230)), -480, 0, 964, 1110),
                    Photo(View(Place.Bedroom, Mood.Night, 1.4f, 700, 60, Friend("pip", 0, Pose.SleepInBed, 1.3f, -400), Pic("🌙", -345, 330, 150)), 480, 0, 964, 1110))),
                ([("snail proud", "Write letters. I'll carry them.")], View(Place.Hills, Mood.Evening, 1.6f,
                    AsOne([.. Enumerable.Range(0, 3).Select(i => Pic("💌", -200 + i * 90, 270 + i % 2 * 40, 230).Turned(20 - i * 20)), Pic("👜", -110, 150, 340), Friend("snail", -60, size: 2, y: -400)]).Moves(200, 0, .2f, 4))),
                ([("bear happy", "Let's keep in touch by balloon. My head is ready!")], View(Place.Playground, Mood.Day, 1.3f, Friend("bear", -270, Pose.Hold, 1.15f, -400, wears: "bike-helmet"),
                    AsOne(Stroke("M 0 120 Q 30 200 0 260", 9, "#5C8FD8"), Pic("🎈", 30, 0, 560), Pic("💌", 40, -350, 300)).At(700, 260).Moves(-20, 250, .1f, .9f).Moves(80, 270, 1, .4f).Moves(-20, 250, 1.4f, .4f))))
            .WithAmina();
    }

    /// <summary>
    /// Lets Asked build the five questions and then changes what it made: the voice of the first
    /// question, and the size and place of the picture cards. These steps can't come earlier,
    /// because they read the problems, the cards and the cards' parents.
    /// </summary>
    public Node V8()
    {
        // Made here and handed to Asked, so that this method can still reach the problems and
        // cards after the scene is built.
        var part = new C12_L24_V8();
        // Everything below depends on this call. It is also why the fox's question must stay first
        // in Asked: problems[0] is given the worried voice by its index, whatever question stands
        // there.
        var scene = Asked(part);
        // He only worries until somebody knows it.
        part.problems[0]._questionAudio = Spoken(part.problems[0]._questionText!, "fox worried");
        // Large enough to see who says what, and gone as soon as it is said.
        foreach (var cards in part.cardTransList.Where(card => card.Parent!.Below<InputField>() is null).Chunk(3))
            foreach (var (i, card) in cards.Index())
            {
                (card.Position, card.Size, card.Scale) = (new(50 + i * 355, 60), new(236, 230), new(1.46f));
                // Scales multiply, so within a card at 1.46 the picture comes to about 1.58. The
                // card itself is 236 * 1.46, nearly 345 wide, and cards start 355 apart, which
                // leaves a gap of about 10. A larger card scale would make neighbours overlap
                // unless the step grows too.
                card["face"]["Image"].Scale = new(1.08f);
                // Each card gets a Said of its own, but the three in a row share one array, so
                // each knows its neighbours. The rows come from cutting the list into threes,
                // which is right only while every choice question has exactly three cards and they
                // stand together. Questions with an input field are left out beforehand, or they
                // would shift the cut.
                card["right"].Add(new Said { Cards = cards });
            }
        // The cards are nodes of this same tree, so the changes above are already in it.
        return scene;
    }

    /// <summary>
    /// Holds three questions to choose from and two to write. The first kind ends with three pairs
    /// of a word and the voice that says it, and one word must equal the answer to the letter, as
    /// "Goodbye!" does with its exclamation mark. The second kind has no pairs and says in its last
    /// text what to write. Then is the picture for afterwards, and it fits the reply.
    /// </summary>
    static Node Asked(C12_L24_V8 part) => Of(part, Place.Classroom,
        new("fox", "Look, my knees are shaking! How do I feel?", View(Place.Beach, Mood.Evening, 1.3f, OnTheBoard(-390, 1.25f)), "nervous",
            "I was so nervous! Now I tell everybody about it.", "Look at my knees!", ("bored", "fox says bored"), ("nervous", "fox says nervous"), ("proud", "fox says proud"))
        {
            // His knees shake a little still.
            Then = View(Place.Park, Mood.Day, 1.3f, Box(-480, -340, 560, 140, 20, "#D98B4C", "#A9652F"), Friend("fox", -480, Pose.Hold, 1.15f, -275, "🎤").Feels(Feeling.Proud), Shaking(-480, -170, 1.1f),
                Friend("bear", 130, Pose.Clap, 1.2f, -400), Friend("mouse", 620, Pose.Laugh, 1.6f, -400)),
        },
        new("owl", "It has pages, and Mei has learnt so much from it. It's a …",
            View(Place.Library, Mood.Evening, 1.4f, Friend("mei", -380, Pose.Read, 1.35f, -400), Pic("📖", 330, -130, 620)), "book",
            "It's a book, and somebody lives in it!", "It's a book. Write: book!")
        {
            // What she reads about looks out of the book.
            Then = View(Place.Library, Mood.Day, 1.2f, Friend("mei", -640, Pose.Cheer, 1.2f, -400), Friend("🐉", 100, Pose.Cheer, 1.2f, -130).Floating(), Pic("📖", 100, -130, 620)),
        },
        new(Amina.Head, "I'm going home now. What do you say?", View(Place.Station, Mood.Evening, 1.3f, Amina.Friend(-460, Pose.Wave, 1.35f), Pic("🧳", -110, -240, 330)), "Goodbye!",
            "Goodbye! We live in the same world.", "I'm waving. I'm going home.", ("Happy birthday!", "bear says Happy birthday!"), ("Welcome!", "panda says Welcome!"), ("Goodbye!", "pip says Goodbye!"))
        {
            // The globe is 760 wide around -180, so it reaches from -560 to 200, and these are
            // just the places of Amina and Pip. They stand at its two edges and are drawn after
            // it, so they are in front. If the globe moves or grows, their x must follow.
            Then = View(Place.Hills, Mood.Day, 1.2f, Pic("🌍", -180, 60, 760), Amina.Friend(-560, Pose.Cheer, 1.1f), Friend("pip", 200, Pose.Cheer, 1.15f, -330)),
        },
        new("zarir", "They're holding each other tightly. What do I want, too? A …",
            View(Place.Playground, Mood.Evening, 1.3f, Friend("zarir", -440, Pose.Beg, 1.3f, -400).Feels(Feeling.Sad), Together("mouse", Pose.Hug, "rabbit", 330, 1.3f, -400)), "hug",
            "A hug is better than a gold cup!", "I want a hug. Write: hug!")
        {
            // The hug now includes the one who stood alone in the question. The cup stays beside
            // it because the reply compares the two.
            Then = View(Place.Playground, Mood.Evening, 1.7f, Together("zarir", Pose.Hug, "pip", -200, 1.2f, -400), Pic("🏆", 480, -150, 500)),
        },
        new("snail", "Hello! I've just come in. What do you say?", Page(Place.Party, Doorway(-560), Friend("snail", -320, size: 1.6f, y: -400)), "Welcome!",
            "Thank you. I've been walking since camp one.", "I've just come in!", ("Welcome!", "panda says Welcome!"), ("Good night!", "bear says Good night!"), ("Goodbye!", "pip says Goodbye!"))
        {
            // They carry her in.
            Then = Page(Place.Party, Friend("panda", -620, Pose.Cheer, .9f, -400), Friend("bear", -200, Pose.Cheer, .9f, -400), Friend("fox", 220, Pose.Cheer, .9f, -400),
                Friend("snail", -200, Pose.Cheer, 1, 110).Bobs(0, 40, .3f).Bobs(0, 40, 1), new Confetti()),
        }).WithAmina();

    /// <summary>
    /// Asks ten questions and then closes the lesson. Certificate, memory and success are each
    /// asked twice, with different pictures, so a word alone doesn't tell which page is meant. The
    /// local functions build the rows of friends, photos and ponds, and what they are given as then
    /// is passed on to the Spot as its found picture.
    /// </summary>
    public Node V9()
    {
        // A boat, and somebody in it.
        static Node Aboard(Node who) => Deep(who, Cut("M -420 -110 L 420 -110 Q 360 110 240 110 L -240 110 Q -360 110 -420 -110 Z", 20, "#D98B4C", "#A9652F").At(0, -130));
        // Both are made ahead only to keep their pages short, and each is used on one page. A node
        // has one parent, so a second page would need a node of its own. The snail's box is 150
        // high around -340, with its top at -265, and she stands at -268, so she touches it
        // without a gap.
        Node fox = Friend("fox", -620, Pose.Beg, 1.1f, -400),
            snail = AsOne(Box(-600, -340, 520, 150, 20, "#FFD65C", "#E0A92F"), Text("1", 120, -600, -340, 200, weight: 800), Friend("snail", -600, Pose.Cheer, 1.35f, -268).Meant());
        // The name is what is thought of and who is the thinker, so "cake" is the owl's Spot. Only
        // the right one passes something for then, and for the others it is empty. The place sets
        // where a friend stands, so the calls needn't come from left to right.
        static Node Thinks(string name, string who, int place, Node of, params IEnumerable<IPiece?> then)
        {
            // Places 0 to 3 give -690, -230, 230 and 690, a row with its middle at 0. A Spot is
            // 430 wide and the step is 460, so 30 stays free between two of them. A fifth friend
            // would stand at 1150, and the step would have to shrink.
            var x = -690 + 460 * place;
            // Pose, size and feeling are the same for whoever stands here, so only the thought
            // tells them apart. It is centred over the friend and reaches up to 335, inside the
            // Spot, whose top is at 370. A tap on the thought therefore counts like one on the
            // friend.
            return Spot(name, x, -30, 430, 800, AsOne(Friend(who, x, Pose.Stand, .85f, -400).Feels(Feeling.Content), Thought(of, x, 235, 300, 200)), then);
        }
        // So many that one can stand on them.
        static Node Books(float x) => AsOne(new Color[] { "#5C8FD8", "#E5646A", "#57B86A" }.Select((cover, i) => AsOne(Box(x + (i % 2 * 40), -365 + i * 75, 560 - i * 30, 72, 14, cover), Box(x + 14 + (i % 2 * 40), -365 + i * 75, 540 - i * 30, 42, 6, "#FFFDF2"))));
        // The friend's name is also the name of the Spot, so it is a wrong choice unless the
        // question's answer is that very name. The mouse takes 1.45 where others take 1.1, as it
        // is drawn larger on other pages too.
        static Node Shows(string who, float x, Sprite thing) => Spot(who, x, -40, 480, 720, Friend(who, x, Pose.Hold, who == "mouse" ? 1.45f : 1.1f, -400, thing));
        // No y is passed, so the friend stands at the default height of Friend, and the Spot keeps
        // its size whatever the friend's is. There is no found picture, which makes this fit for
        // wrong choices only.
        static Node Swims(string who, float x, float size) => Spot(who, x, -60, 480, 700, Friend(who, x, Pose.Stand, size));
        // The first of four photos, or the second …
        static Node Hung(string name, int place, Node seen, params IEnumerable<IPiece?> then) => Spot(name, -690 + 460 * place, 35, 440, 560, Framed(seen, -690 + 460 * place, 35, 430, 540), then);
        // Two pictures on one page differ only in the guest, ducks or ants, so that one has to
        // listen for the word and not just look for a picnic. Each call builds new nodes, as each
        // photo needs its own. The food comes last and lies in front of the guests.
        static Node Picnic(string guest) => View(Place.Meadow, Mood.Day, 1.3f, Friend(guest, -230, Pose.Stand, .75f, -130).Meant(), Friend(guest, 230, Pose.Stand, .75f, -130).Meant(), Pic("picnic", 0, -190, 640));
        // Water, and a way over it.
        static Node Pond(float x, float wide) => AsOne(Oval(x, -350, wide, 210, "#F3E2B8", "#D9BE86"), Oval(x, -350, wide - 50, 170, "#8FD3F5", "#3F9EDB"));
        // The curve's top is 165 above its base line, because a control point pulls a curve only
        // halfway: 70 + (260 - 70) / 2. At size 2 that is -330 + 330 = 0, and the elephant stands
        // at -5. At .68 it is about -218, and the bear stands at -225. Whoever changes the size
        // must move those who stand on it.
        static Node Bridge(float x, float size) => Cut("M -400 0 Q 0 -190 400 0 L 400 -70 Q 0 -260 -400 -70 Z", 12, "#E2A56C", "#A9652F").At(x, -330).Sized(size);
        // A page followed by Or is written as new QuestionPage, since C# can't call a method on a
        // bare new(...), which has no type yet. The sixteen letters look scattered but fall the
        // same way each time: for i = 5, 1945 % 1800 - 900 gives x = -755, the turn is 185 % 40 -
        // 20 = 5, and it lands at -390 + 2 * 75 = -240. No two share an x. Closing wraps the
        // finished quiz, so Ends and Farewell belong to the whole lesson.
        return Closing(AskOnPages(Place.Meadow, "mouse", [.. new QuestionPage[]
        {
            new QuestionPage("Fox can dive now. Which one is his certificate?", "certificate",
                View(Place.Classroom, Mood.Day, 1.3f, fox, Other("letter", "💌", -120, -190, 350),
                    Spot("certificate", Certificate, 320, -150, 460,
                        _ => View(Place.Bedroom, Mood.Night, 1.3f, Friend("fox", -100, Pose.SleepInBed, 1.5f, -400), Pic(Certificate, 250, -40, 360).Turned(8))),
                    Other("cake", "🍰", 750, -190, 340)),
                "He takes it to bed with him!").Or("📕"),
            new("Who remembers her first bike?", "remember",
                View(Place.Garden, Mood.Evening, 1.3f,
                    Thinks("cake", "owl", 0, View(Place.Party, Mood.Day, 1.3f, Pic("🎂", 0, -60, 760))), Thinks("fish", "grandpa", 2, View(Place.River, Mood.Day, 1.3f, Pic("🐟", 0, -40, 760))),
                    Thinks("balloon", "panda", 3, View(Place.Party, Mood.Evening, 1.3f, Pic("🎈", 0, -20, 800))),
                    Thinks("remember", "grandma", 1, View(Place.Park, Mood.Day, 1.3f, Friend("👧🏻", 0, Pose.RideABike, 1.35f, -400)),
                        View(Place.Hills, Mood.Day, 1.4f, Friend("grandma", -60, Pose.RideABike, 1.1f, -400).Feels(Feeling.Laughs), Pic("💨", 420, -230, 300), Friend("🐔", 700, Pose.Jump, 1, -400)))),
                "She remembers how to ride it, too!"),
            new("Find the memory! Bear is fishing in it.", "memory",
                View(Place.LivingRoom, Mood.Evening, 1.3f,
                    Hung("sleep", 0, View(Place.Forest, Mood.Day, 1.3f, Friend("bear", 0, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Asleep))),
                    Hung("snowman", 1, View(Place.Snow, Mood.Day, 1.3f, Pic("⛄", 0, -60, 800))),
                    Hung("fox", 3, Aboard(Friend("fox", 0, Pose.Fish, 1, -120))),
                    Hung("memory", 2, Aboard(Friend("bear", 0, Pose.Fish, 1, -120)), Aboard(AsOne(Pic("splash", -640, -110, 560), Leaps("bear", -330, 40, .9f))))),
                "Splash! There he goes again."),
            new QuestionPage("Who's giving a speech, and what's it about?", "speech",
                View(Place.Park, Mood.Day, 1.2f, Spot("bear", -690, -60, 440, 640, Friend("bear", -690, Pose.Sing, 1, -400)), Spot("rabbit", 700, -60, 400, 640, Friend("rabbit", 700, Pose.PlayTheTrumpet, 1, -400)),
                    Spot("speech", 0, -60, 440, 640, Friend("mouse", 0, Pose.Hold, 1.3f, -400, "📜"),
                        View(Place.Park, Mood.Evening, 1.3f, Friend("mouse", -60, Pose.Hold, 1.7f, -400, "🧀"), Friend("bear", -640, Pose.Laugh, 1.1f, -400), Friend("rabbit", 560, Pose.TakeAPhoto, 1.1f, -400)))),
                "My speech has only one word: cheese!").Or(Doing("panda", Pose.PlayTheGuitar)),
            new QuestionPage("Who can hug eight friends at once?", "hug",
                Page(Place.UnderSea, Swims("🐢", -640, 1.15f), Swims("🐬", 660, 1.1f),
                    Spot("hug", 0, -60, 720, 760, Friend("🐙", 0, Pose.Stand, 1.35f),
                        // Its arms lie round them.
                        View(Place.UnderSea, Mood.Evening, 1.2f, Goggled("fox", -420, Pose.Cheer, 1.15f, -360), Friend("🐬", 420, Pose.Cheer, 1.15f, -330), Goggled("panda", -770, Pose.Wave, .95f, -330), Friend("🐙", 0, Pose.Stand, 2.1f, -400)))),
                "Eight arms, and one very big hug!").Or("🐋"),
            new QuestionPage("<by=pip>Somebody writes to Amina every day. Who keeps in touch?", "keep in touch",
                View(Place.LivingRoom, Mood.Night, 1.2f,
                    Spot("keep in touch", -560, -40, 440, 700, Friend("mouse", -560, Pose.Write, 1.6f, -400),
                        View(Place.Bedroom, Mood.Evening, 1.4f,
                            [Amina.Friend(0, Pose.Phone, 1.5f), .. Enumerable.Range(0, 16).Select(i => Pic("💌", i * 389 % 1800 - 900, 760, 300).Floating().Turned(i * 37 % 40 - 20).Moves(i * 389 % 1800 - 900, -390 + i % 3 * 75, i * .06f, .5f))]).Bare(Furnishing.Bed)),
                    Spot("sleep", 570, -40, 440, 700, Friend("bear", 570, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Asleep))),
                "Amina can't find her bed. So many letters!").Or(Doing("panda", Pose.PlayTheGuitar), Doing("rabbit", Pose.Eat)),
            new QuestionPage("What has Snail won? It's gold, and it has two handles.", "success",
                View(Place.Hills, Mood.Day, 1.3f, snail, Other("silver medal", "🥈", -50, -200, 360),
                    Spot("success", "🏆", 560, -110, 580,
                        _ => View(Place.Hills, Mood.Evening, 1.5f, Pic("🏆", 0, -140, 660), Friend("snail", 0, Pose.Cheer, 1, 130),
                            Friend("fox", -600, Pose.Clap, 1.15f, -400), Friend("mouse", 600, Pose.Cheer, 1.5f, -400)))),
                "Success tastes best with friends.").Or("🎂"),
            new QuestionPage("\"I've learnt so much!\" Who has a gold star?", "certificate",
                View(Place.Library, Mood.Evening, 1.2f, Shows("mouse", -660, "🎁"), Spot("mei", 690, -130, 440, 560, Friend("mei", 690, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Asleep)),
                    Spot("certificate", 0, -10, 620, 800, AsOne(Books(0), Friend("jun", 0, Pose.Hold, 1.05f, -175, Certificate).Meant()),
                        View(Place.Hills, Mood.Day, 1.2f, Books(-250), Books(-230).At(0, 225), Friend("jun", -230, Pose.Hold, .72f, 46, Certificate).Feels(Feeling.Proud).Meant(), Pic("☁️", -640, 190, 380), Friend("mouse", 420, Pose.PointUp, 1.6f, -400).Feels(Feeling.Surprised)))),
                "Jun has read all these books!").Or(Doing("panda", Pose.Eat)),
            new("Find the memory! The ants came to our picnic.", "memory",
                View(Place.Party, Mood.Evening, 1.3f,
                    Hung("rain", 1, View(Place.Street, Mood.Rain, 1.3f, Friend("pip", 0, Pose.Hold, 1.3f, -400, "☂️"))),
                    Hung("ducks", 2, Picnic("🦆")),
                    Hung("beach", 3, View(Place.Beach, Mood.Day, 1.3f, Pic("🏖️", 0, -60, 760))),
                    Hung("memory", 0, Picnic("🐜"), View(Place.Meadow, Mood.Evening, 1.3f, AsOne([Pic("🎂", 0, 150, 560), .. SideBySide(4, 330).Select(x => Friend("🐜", x, Pose.Cheer, .85f, -400))]).Moves(-120, 0, .2f, 3)))),
                "They took the cake home. Goodbye, cake!"),
            new QuestionPage("Nobody gets wet here! Whose bridge is a success?", "success",
                View(Place.Hills, Mood.Day, 1.2f,
                    Spot("fox", -600, -130, 580, 560, AsOne([Pond(-600, 580), .. new[] { -1, 1 }.Select(side => Box(-600 + side * 225, -270, 170, 46, 10, "#E2A56C", "#A9652F").Turned(side * 24)), Bathes("fox", -600, -330, 1.1f)])),
                    Spot("success", 600, -130, 580, 560, AsOne(Pond(600, 580), Bridge(600, .68f), Friend("bear", 600, Pose.Stand, .8f, -225).Meant()),
                        View(Place.Hills, Mood.Evening, 1.2f, Pond(0, 1700), Bridge(0, 2), Friend("🐘", 0, Pose.Cheer, 1.05f, -5).Meant(), Friend("fox", -560, Pose.Walk, .8f, -95).Meant(), Friend("bear", 610, Pose.Cheer, .8f, -115).Meant()))),
                "It carries an elephant. What a success!").Or([Spot("rabbit", 0, -130, 580, 560, AsOne(Pond(0, 580), Box(-225, -255, 200, 46, 10, "#E2A56C", "#A9652F"), Bathes("rabbit", 40, -330, 1.1f)))]),
        }.Select(asked => asked.CoveredByItsAnswer())]), Grows.Rocket)
            .Ends("mouse", "Three, two, one! Is everybody here?")
            .Farewell(Goodbye);
    }
}

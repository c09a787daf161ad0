/*
 * Builds the closing lessons V5, V6, V7 and V9 as trees of picture nodes. V5, V7 and V9 write
 * their questions as QuestionPage lists and hand them to AskOnPages; the second text of a page is
 * its answer, and a Spot on that page has to bear the same name. V6 puts its talk, places and tap
 * targets together by hand around its own script object. Scenery such as Late, Deep, Thought,
 * OurDuck and Diving is shared with V1 to V4 in the same class. Mind the order of arguments: View
 * takes the zoom before the mood here, while V1 to V4 pass the mood first.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody has plans, and nobody wants to go.
public sealed partial class C12_L24
{
    /// <summary>
    /// Five riddles in which somebody or something speaks about itself. An entry pairs a voice with
    /// a page, because AskOnPages is given one asker, owl, for the whole quiz; the loop near the
    /// end puts the voices in. Within a Spot, the picture after the four numbers is what waits to
    /// be tapped, and the pictures behind it are what happens when it is found. Talks lays a face
    /// on a thing and lifts it by up: the scroll at y -110 with up 60 gets its face at -50.
    /// </summary>
    public Node V5()
    {
        // Things that talk have a face.
        static Node Talks(Sprite thing, float x, float y, float size, float up = 0) => AsOne(Pic(thing, x, y, size), Face(x, y + up));
        (string Who, QuestionPage Page)[] asked =
        [
            ("mouse", new QuestionPage("Pip reads me aloud, and I never end. Who am I?", "speech",
                View(Place.Theatre, 1.3f, Mood.Night, Friend("pip", -740, Pose.Hold, 1.3f, -400).Feels(Feeling.Worried),
                    Spot("ball", 400, -60, 360, 700, AsOne(Pic("⚽", 400, -265, 300), Friend("mouse", 400, Pose.Dance, 1, -155).Meant())),
                    Spot("drum", 765, -60, 360, 700, Friend("rabbit", 765, Pose.Drum, 1, -400)),
                    // It can't lie still.
                    Spot("speech", -60, -110, 620, 560, AsOne(Band(up => $"M -660 {170 - up} C -560 {20 - up} -480 {20 - up} -410 {170 - up} C -340 {310 - up} -270 {300 - up} -160 {130 - up}"), Talks("📜", 10, -110, 560, 60).Wobbles(7, .3f).Wobbles(7, 1.2f)),
                        View(Place.Theatre, 1.2f, Mood.Night, Friend("pip", -760, Pose.Hold, 1.3f, -400).Feels(Feeling.Surprised),
                            Friend("panda", -270, Pose.SitOnTheGround, .95f, -400).Feels(Feeling.Asleep), Friend("rabbit", 290, Pose.SitOnTheGround, .9f, -400).Feels(Feeling.Asleep), Pic("💤", 20, 300, 200).Comes(.4f),
                            Band(up => $"M -660 {170 - up} C -480 {170 - up} -430 {-150 - up} -260 {-150 - up} C -90 {-150 - up} -100 {170 - up} 20 {170 - up} C 140 {170 - up} 130 {-150 - up} 300 {-150 - up} C 470 {-150 - up} 460 {100 - up} 700 {100 - up}"),
                            Talks("📜", 730, -130, 460, 60)))),
                "I'm a very long speech!").CoveredByItsAnswer()),
            ("bear", new("We're holding each other tightly. What are we?", "hug",
                View(Place.Party, 1.2f, Mood.Night, Spot("dance", -710, -40, 400, 680, Friend("jun", -710, Pose.Dance, 1.1f, -400)), Spot("music", -290, -40, 400, 680, Friend("rabbit", -290, Pose.Drum, 1, -400)),
                    Spot("hug", 360, -40, 760, 700, Together("fox", Pose.Hug, "bear", 360, 1.15f, -400), Together("fox", Pose.Hug, "bear", 360, 1.2f, -400), Pic("❤️", 360, 380, 230).Floating().Comes(.2f), Late(860, .8f))), "Five more minutes, please.")),
            ("fox", new QuestionPage("I'm in Panda's head, and it's summer there! What am I?", "memory",
                View(Place.Snow, 1.3f, Mood.Evening, Friend("panda", -700, Pose.Hold, 1.15f, -400, "🍵").PutsOn("🧣"), Spot("snowman", "⛄", 745, -160, 480),
                    Spot("memory", 20, 160, 980, 640, Thought(Summer("panda"), 20, 160, 860, 530),
                        // It's so warm that it melts the snow.
                        View(Place.Beach, 1.3f, Mood.Day, Pic("⛱️", -620, -90, 620), Friend("panda", -150, Pose.Eat, 1.4f, -400, "🍦").PutsOn("🧣"), Oval(500, -380, 720, 100, "#E4F5FF", "#A9D8F7"), Pic("⛄", 500, -70, 680).Moves(500, -150, .8f, 2).Grows(.76f, .8f, 2)))),
                "I'm a memory. Oh dear, the snowman is too hot!").CoveredByItsAnswer()),
            ("mouse", new QuestionPage("I have a gold star, and Owl is proud of me. Who am I?", "certificate",
                View(Place.Museum, 1.2f, Mood.Evening, Friend("owl", -330, Pose.Point, 1.05f, -400).FacingRight().Feels(Feeling.Proud),
                    Spot("hat", -745, -60, 380, 700, Friend("mouse", -745, Pose.Stand, 1.5f, -400, wears: "paper-hat")),
                    Spot("boat", 760, -60, 380, 700, Friend("rabbit", 760, Pose.Hold, 1.05f, -400, "paper boat")),
                    Spot("certificate", 210, 90, 620, 560, Talks(Certificate, 210, 100, 640, 66),
                        View(Place.Museum, 1.6f, Mood.Day, Friend("owl", 0, Pose.Hold, 1.55f, -400, Certificate).Feels(Feeling.Proud), Friend("mouse", -620, Pose.Clap, 1.6f, -400, wears: "paper-hat"), Friend("rabbit", 620, Pose.Clap, 1.15f, -400), new Confetti()))),
                "I'm a certificate. Look how my star shines!").CoveredByItsAnswer()),
            ("snail", new QuestionPage("I climbed for a year, and now I'm up here. What a success!", "success",
                View(Place.Mountains, 1.2f, Mood.Evening,
                    Spot("tent", -560, -150, 700, 520, AsOne(Near("blue tent", -520, -60, 900), Friend("panda", -600, Pose.SitOnTheGround, 1, -410).Feels(Feeling.Asleep))),
                    Spot("success", 370, 0, 1000, 860, AsOne(Peak(370, -450, 1), Near("bush", 0, -390, 420), Near("bush", 810, -370, 460), Friend("snail", 370, Pose.Stand, 1.05f, 160)),
                        View(Place.Mountains, 1.5f, Mood.Day, Pic("soft light", 0, 200, 1500).Floating(), Peak(0, -480, .9f), Pic("🚩", -90, 170, 330).Mirrored(), Friend("snail", 40, Pose.Cheer, 1.15f, 65),
                            Friend("fox", -690, Pose.Clap, 1.1f, -400), Friend("mouse", -340, Pose.Cheer, 1.3f, -410), Friend("bear", 400, Pose.Cheer, 1.1f, -400), Friend("panda", 760, Pose.Clap, 1.05f, -400), new Confetti()))),
                "And the view is wonderful!").CoveredByItsAnswer()),
        ];
        // Kept in a variable, because its problems are needed again once the pages are built.
        var part = new LookThenTap();
        // The pages go in the order of asked, and the loop below relies on that order. This call
        // has to come before the loop, since the new part is handed over here and its problems are
        // read afterwards.
        var quiz = AskOnPages(part, Place.Party, "owl", [.. asked.Select(a => a.Page)]);
        // Pairs by position, not by name. Zip stops at the shorter list without an error, so a
        // problem without a partner would simply keep the sound it has.
        foreach (var (problem, a) in part.problems.Zip(asked))
        {
            // The same line as on the page, but said by Who: the first riddle is heard in mouse's
            // voice although owl is named as the asker.
            problem._questionAudio = Spoken(a.Page.Line, a.Who);
            // The ! rests on the table above, where each of the five pages ends with a reply. A
            // new riddle needs one too, or null is passed on to Spoken.
            problem._extraAudio = Spoken(a.Page.Reply!, a.Who);
        }
        return quiz;

        // Draws cheek, eye and glint for each side, then the mouth. side is -42 or 42, so the eyes
        // lie 42 from the middle and the cheeks 42 * 1.7 = 71.4. The glint is moved by -6 on both
        // sides, not mirrored, so that both eyes catch the light from the same direction.
        // Positions grow upwards but path texts grow downwards, which is why the curve with 30 in
        // its middle is a smile.
        static Node Face(float x, float y) => AsOne(
            [.. new[] { -42, 42 }.SelectMany(side => new[] { Oval(x + side * 1.7f, y - 34, 44, 28, "#FF8FA3B0"), Oval(x + side, y, 36, 50, "#3B2A33"), Oval(x + side - 6, y + 11, 13, 16, Color.White) }),
                Stroke("M -24 0 Q 0 30 24 0", 9, "#3B2A33").At(x, y - 36)]);
    }

    // They sit before the eyes, and their band is behind the head.
    static Node Goggled(string who, float x, Pose pose, float size)
    {
        // The mask is made with no place and no size of its own; Behind gets the friend's measures
        // for it in the next step. The duck is known by its picture, so the text has to be exactly
        // that sign.
        var (friend, mask, isDuck) = (Friend(who, x, pose, size, -400), Pic("goggles", 0, 0, 0), who == "🦆");
        // The duck needs other numbers than the rest, as its eyes sit elsewhere on its head.
        // Another friend with an unusual head would need a case of its own here and perhaps below.
        friend.Behind(mask, isDuck ? .17f : -.12f, .72f);
        // Taken off the position the mask has by now, so this has to stay after Behind. The shift
        // goes with the friend's height: at a height of 500 it is 80 to the left.
        if (isDuck) mask.Position -= new Vector2(.16f * friend.Height, 0);
        // Only the friend is returned. The mask comes along through Behind and must not be added
        // to a page a second time.
        return friend;
    }

    /// <summary>
    /// First seven friends tell their plans, then four questions ask who is going to do what. plans
    /// feeds both the spoken turns and the pages, and asked feeds the problems, the places and the
    /// tap targets, so one new row keeps them all in step. An answer such as "bear,panda" lists the
    /// names of two Spots, joined by a comma without a space; a name that no Spot bears could not
    /// be found by tapping.
    /// </summary>
    public Node V6()
    {
        (string Who, string Line, Node Page)[] plans =
        [
            ("mei", "What are you going to do next?", View(Place.Garden, 1.2f, Mood.Day, [Friend("mei", -660, Pose.Hold, 1.1f, -400, "🎤"), .. new[] { "fox", "bear", "mouse", "rabbit" }.Select((f, i) => Friend(f, -240 + i * 300, Pose.Think, .95f, -400))])),
            ("fox happy", "I've learnt so much! I'm going to dive with Duck.", View(Place.River, 1.3f, Mood.Day, Goggled("fox", -260, Pose.Cheer, 1.35f), Goggled("🦆", 400, Pose.Stand, 1.6f))),
            ("bear proud", "I'm going to open a bakery with Panda.", View(Place.Kitchen, 1.4f, Mood.Day, Friend("bear", -340, Pose.Hold, 1.25f, -400, "🍞", "cooks-hat"), Friend("panda", 340, Pose.Beg, 1.15f, -400, wears: "cooks-hat"))),
            ("panda hungry", "I'm going to eat there.", View(Place.Kitchen, 1.8f, Mood.Day, Friend("panda", -200, Pose.Eat, 1.2f, -400, "🥐", "cooks-hat"), Table(480, -420, 620, 250), Pic("🥖", 400, -60, 330), Pic("🥐", 620, -90, 250))),
            ("mouse proud", "I'm going to fly to Mars with Snail.", View(Place.Space, 1.2f, Mood.Day, InSpace(Friend("mouse", -460, Pose.PointUp, 1.5f, -400), 1.5f), SnailInSpace(160, 1.5f), Pic("Mars", 610, 200, 480).Floating())),
            ("rabbit happy", "I'm going to make music with Jun.", View(Place.Street, 1.3f, Mood.Evening, Friend("rabbit", -260, Pose.PlayTheTrumpet, 1.1f, -400), Friend("jun", 420, Pose.Drum, 1.1f, -400))),
            ("owl cries", "I'm going to miss you all.", View(Place.Garden, 1.6f, Mood.Evening, Friend("owl", -160, Pose.Cry, 1.4f, -400), Late(640, 1.1f))),
        ];
        // Two of them are ready for it, as one can see, and do it when they are found.
        static Node May(string who, float x, Node ready, params IEnumerable<IPiece?> does) => Group("holder", 0, 0, 0, 0, Spot(who, x, -40, 420, 700, ready, does));
        // Somebody who is not the answer: busy with something else at first, and only shrugging
        // when tapped. The name of the Spot is the friend's own name, so it must not occur in the
        // answer of that question.
        static Node Busy(string who, float x, Pose pose, Sprite? with = null) => May(who, x, Friend(who, x, pose, 1, -400, with), Friend(who, x, Pose.Shrug, 1, -400));
        // The hat is there from the beginning and is the hint; the bread appears only when the
        // cook is found. The pose makes the difference between the two: bear holds the bread,
        // panda eats it.
        static Node Cook(string who, float x, Pose does) => May(who, x, Friend(who, x, Pose.Hold, 1, -400, wears: "cooks-hat"), Friend(who, x, does, 1, -400, "🍞", "cooks-hat"));
        // Takes the name apart from the picture, because the answer says "duck" while the duck is
        // drawn from its sign. When found, the splash comes first and the tub and its water last,
        // so that they cover the lower part of the diver.
        static Node Diver(string name, string who, float x) => May(name, x, Goggled(who, x, Pose.Stand, 1.05f),
            Pic("splash", x, -130, 430).Floating(), Friend(who, x, Pose.Dive, .9f, -340).Meant(), Box(x, -330, 400, 150, 50, "#FF8C6B", "#E5604A"), Oval(x, -262, 390, 60, "#7CCBF6", "#4FB4EA"));
        // Four columns, 460 apart and even about the middle. A Spot from May is 420 wide, which
        // leaves a gap of 40 between neighbours. Owl at c + 40 = 270 reaches to 480, exactly where
        // the Spot at d begins (690 - 210), so c can't be pushed further without an overlap.
        const float a = -690, b = -230, c = 230, d = 690;
        (string Line, string Answer, string Told, Node There, Node[] Who)[] asked =
        [
            ("Who's going to open a bakery? Find two!", "bear,panda", "Bear bakes the bread, and Panda eats it.", View(Place.Kitchen, 1.2f, Mood.Day),
                [Cook("bear", a, Pose.Hold), Busy("fox", b, Pose.Drink, "🥤"), Cook("panda", c, Pose.Eat), Busy("owl", d, Pose.Read, "📖")]),
            ("Who's going to dive? Find two!", "fox,duck", "Splash! What a small sea!", View(Place.River, 1.2f, Mood.Day),
                [Busy("rabbit", a, Pose.Eat, "🍦"), Diver("fox", "fox", b), Busy("bear", c, Pose.Eat, "🍰"), Diver("duck", "🦆", d)]),
            ("Who's going to fly to Mars? Find two!", "mouse,snail", "Mouse will be there soon. Snail will be there, too.", View(Place.Hills, 1.2f, Mood.Evening, Pic("Mars", 0, 380, 230).Floating()),
                [May("mouse", a, InSpace(Friend("mouse", a, Pose.Stand, 1.3f, -400), 1.3f), InSpace(Friend("mouse", a, Pose.Cheer, 1.3f, -400).Meant(), 1.3f).Moves(0, 130, .1f, 1.2f)),
                    Busy("panda", b, Pose.Eat, "🍰"), May("snail", c + 20, SnailInSpace(c + 20, 1), SnailInSpace(c + 20, 1).Moves(0, 30, .1f, 3)), Busy("owl", d, Pose.Drink, "🍵")]),
            ("Who's going to make music? Find two!", "rabbit,jun", "Now the whole street is awake!", View(Place.Street, 1.2f, Mood.Day),
                [Busy("bear", a, Pose.Eat, "🥞"), May("rabbit", b, Friend("rabbit", b, Pose.Carry, 1, -400, "🎺"), Friend("rabbit", b, Pose.PlayTheTrumpet, 1, -400)),
                    Busy("owl", c + 40, Pose.Ears), May("jun", d, Friend("jun", d, Pose.Carry, 1, -400, "🥁"), Friend("jun", d, Pose.Drum, 1, -400))]),
        ];
        // Made before the scene, because the Spots below need its OnButtonClick. talks has one
        // turn for each plan and problems one for each question, both in table order, and the
        // pages further down are laid out in the same order.
        var part = new C12_L24_V6
        {
            talks = [.. plans.Select(p => Turn((p.Who, p.Line)))],
            problems = [.. asked.Select(q => AskAndReply(q.Line, q.Answer, q.Told))],
        };
        // May wraps its Spot in a holder, and the Spot is the holder's first child. That is what
        // Children[0] reaches for: if May ever puts something before the Spot, the taps would be
        // tied to the wrong node.
        foreach (var spot in asked.SelectMany(q => q.Who).Select(holder => holder.Children[0])) spot.Calls(part.OnButtonClick);
        // The pages come in the order of the turns, then the places of the questions, then the
        // friends to tap. The first page is put in as it is and the others go through Later, so
        // the lesson opens with mei's question. Places and friends are kept in two panels, but
        // both are made from asked, so the same index means the same question in either.
        return On(Place.Garden, Scene(part,
        [
            .. plans.Select((p, i) => i == 0 ? p.Page : Later(p.Page)),
            Later("QuizPanel", new Node { With = { asked.Select(q => Later(q.There)) } }.Fill()),
            Later("ButtonPanel", WithEachQuestion(asked.Select(q => Group("friends", 0, 0, 0, 0, q.Who)))),
        ]));
    }

    /// <summary>
    /// Four scenes come first, in which pip asks how to keep in touch and amina, snail and bear
    /// each have an idea; the four questions then take up these ideas again. The script C12_L24_V7
    /// takes the buttons away, waits until the question has been told and only then opens the next
    /// panel, with its third flag set. A right tap takes the buttons away again before anything
    /// else happens.
    /// </summary>
    public Node V7()
    {
        // Five of the pages play here, and they differ only in zoom, hour and whoever is there.
        static Node Station(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Station, zoom, hour, with);
        // Here Spot comes in two shapes. With a single picture and a size, what happens afterwards
        // is given as a function that ignores its argument; with four numbers for place and size,
        // it is given as finished nodes. Wrong is a text about the things that don't fit, so it
        // has to be true of those on its own page: one can talk into a phone, but it isn't carried
        // by the wind. WithAmina closes the chain, as it does in V3, where Amina.Head is drawn
        // too.
        return AskOnPages(new C12_L24_V7(), Place.Station, "pip", [.. new QuestionPage[]
        {
            new("I want to hear Amina. What do I need?", "phone", View(Place.Bedroom, 1.3f, Mood.Evening, Friend("pip", -600, Pose.Listen, 1.3f, -400), Other("letter", "💌", -80, -190, 370),
                Spot("phone", "📞", 350, -160, 420,
                    _ => View(Place.Bedroom, 1.7f, Mood.Evening, Friend("pip", -520, Pose.Phone, 1.35f, -400),
                        Framed(View(Place.Hills, 1.6f, Mood.Day, Friend(Amina.Head, 0, Pose.Laugh, 1.5f, -400)), 330, 90, 1080, 700))),
                Other("balloon", "🎈", 770, -100, 380)), "Hello? Yes! She's laughing already.") { Wrong = "I can talk into it." },
            new("I've written to Amina. What will Snail carry?", "letter", View(Place.Garden, 1.2f, Mood.Day, Other("phone", "📞", -720, -170, 400), Friend("pip", 280, Pose.Write, 1.25f, -400), Friend("snail", 740, Pose.Stand, 1.35f, -400),
                Spot("letter", "💌", -230, -170, 430,
                    _ => View(Place.Hills, 1.4f, Mood.Evening,
                        AsOne(Friend("snail", 0, size: 2.1f, y: -400),
                            Pic("💌", 130, 130, 280).Floating()).Moves(-200, 0, .1f, 2)))), "It'll be there before your next birthday.") { Wrong = "Snail is waiting for it." },
            new("It's round, and the wind can carry it.", "balloon", View(Place.Hills, 1.2f, Mood.Evening, Other("phone", "📞", -700, -190, 360), Other("cake", "🍰", -270, -190, 360), Friend("pip", 640, Pose.PointUp, 1.25f, -400), Pic("🌬️", -640, 230, 300).Mirrored().Floating(),
                Spot("balloon", "🎈", 220, 60, 520,
                    _ => View(Place.Space, 1.2f, Mood.Day, Pic("🌍", -300, 40, 800).Floating(),
                        AsOne(Pic("🎈", 500, 160, 560).Floating(),
                            Pic("💌", 470, -220, 260).Floating()).Bobs(0, 60, .1f, .9f)))), "Hello, world!") { Wrong = "It can fly." },
            new("I'm going to visit Amina. Where do I put my clothes?", "visit", Station(1.4f, Mood.Night, Friend("pip", -90, Pose.Stand, 1.4f, -400).Feels(Feeling.Sad), Other("letter", "💌", 350, -180, 370), Other("phone", "📞", 750, -170, 370),
                Spot("visit", -600, -130, 500, 560, Pic("🧳", -600, -130, 540),
                    Station(1.9f, Mood.Evening, Together("pip", Pose.Hug, Amina.Head, 0, 1.4f, -400), Pic("🧳", 620, -220, 400),
                        Pic("❤️", -520, 230, 300).Floating()))), "Now we can hug!") { Wrong = "My clothes don't fit in there!" },
        }.Select(asked => asked.CoveredByItsAnswer())])
            .LooksFirst(
                ([("pip worried", "What are we going to do next? How shall we keep in touch?")], Station(1.3f, Mood.Day, Pic("bench", -300, -220, 620), Friend("pip", -300, Pose.Sit, 1.1f, -320), Friend(Amina.Head, 420, Pose.Think, 1.2f, -400))),
                ([(Amina.Head, "Call me! I'm awake when you're asleep.")], View(Place.Hills, 1.4f, Mood.Night, Friend(Amina.Head, -160, Pose.Phone, 1.35f, -400), Pic("🌙", 460, 230, 330).Floating())),
                ([("snail proud", "Write letters. I'll carry them.")], Station(1.6f, Mood.Day, Friend("snail", -60, size: 2, y: -400), Pic("💌", 560, -90, 230).Floating(), Pic("👜", 560, -250, 340))),
                ([("bear happy", "Let's keep in touch by balloon. My head is ready!")], Station(1.2f, Mood.Evening, Friend("bear", -270, Pose.Hold, 1.15f, -400, wears: "bike-helmet"), Pic("💥", -110, 300, 190).Floating().Comes(1),
                    AsOne(Stroke("M 0 120 Q 30 200 0 260", 9, "#5C8FD8"), Pic("🎈", 30, 0, 420).Floating(), Pic("💌", 0, -330, 330).Floating()).At(700, 260).Moves(10, 250, .1f, .9f).Moves(90, 250, 1.1f, .5f))))
            .WithAmina();
    }

    /// <summary>
    /// The last round: ten questions that go through the words of the lesson once more, with
    /// certificate, memory and hug asked twice in different places. Repeating a word is possible
    /// because its Spot only has to be found on its own page. Aboard puts somebody into a boat by
    /// drawing the hull after them, so it hides their legs, and Deep then lays its wave over the
    /// hull.
    /// </summary>
    public Node V9()
    {
        // A boat, and somebody in it.
        static Node Aboard(Node who) => Deep(who, Cut("M -420 -110 L 420 -110 Q 360 110 240 110 L -240 110 Q -360 110 -420 -110 Z", 20, "#D98B4C", "#A9652F").At(0, -130));
        // Made ahead only to keep the pages below readable; each of the three goes into a single
        // page. mei sleeps beside a cloud with her summer in it, and the answer then shows that
        // summer at full size. Summer with a name in brackets is a method, not the property Summer
        // of this class.
        Node fox = Friend("fox", -620, Pose.Beg, 1.1f, -400), mei = AsOne(Friend("mei", -680, Pose.Stand, 1.2f, -400).Feels(Feeling.Asleep), Thought(Summer("mei"), -90, 150, 640, 420)),
            snail = Friend("snail", -620, Pose.Stand, 1.6f, -400);
        // A friend to choose from, with one thing in hand. Mouse is drawn at 1.45 instead of 1.1,
        // as she is in other pages too, where she also gets a larger number than her neighbours.
        // No further picture is passed, so this suits friends who are not the answer.
        static Node Busy(string who, float x, Pose pose, Sprite with) => Spot(who, x, -40, 480, 720, Friend(who, x, pose, who == "mouse" ? 1.45f : 1.1f, -400, with));
        static Node Eats(string who, float x, Sprite food) => Busy(who, x, Pose.Eat, food);
        static Node Shows(string who, float x, Sprite thing) => Busy(who, x, Pose.Hold, thing);
        // AskOnPages makes the quiz, Closing wraps it with the rocket, and Ends and Farewell add
        // what comes after the last question, so the order of the chain is the order of the
        // ending. CoveredByItsAnswer is applied to the whole list at once here; a new question
        // gets it without asking for it.
        return Closing(AskOnPages(Place.Meadow, "mouse", [.. new QuestionPage[]
        {
            new("It has a gold star, and it's for Fox.", "certificate",
                View(Place.Classroom, 1.3f, Mood.Day, fox, Other("letter", "💌", -120, -190, 350),
                    Spot("certificate", Certificate, 320, -150, 460,
                        _ => View(Place.Classroom, 1.8f, Mood.Day, Friend("fox", -60, Pose.Hold, 1.45f, -400, Certificate).Feels(Feeling.Proud), Pic("🎉", 560, -90, 480).Floating(),
                            Friend("bear", -680, Pose.Clap, 1.1f, -400))),
                    Other("cake", "🍰", 750, -190, 340)),
                "Your certificate says: you did it!"),
            new("Who remembers the summer?", "remember",
                View(Place.Snow, 1.3f, Mood.Evening,
                    Spot("remember", -360, -10, 960, 760, mei, Summer("mei")),
                    Spot("run", 640, -40, 460, 680, Friend("jun", 640, Pose.Run, 1.1f, -400))),
                "She remembers the sun and the ice cream."),
            new("Find the memory! Bear is fishing in it.", "memory",
                View(Place.LivingRoom, 1.3f, Mood.Evening,
                    Spot("memory", -330, 100, 760, 500, Framed(Aboard(Friend("bear", 0, Pose.Fish, 1, -120)), -330, 100, 760, 480),
                        Aboard(AsOne(Pic("splash", -640, -110, 560).Floating(), Friend("bear", -330, Pose.Fall, 1.05f, -170).Meant()))),
                    Other("television", "📺", 500, -160, 420)),
                "Splash! There he goes again."),
            new("Who's eating Pip's speech?", "speech",
                View(Place.Party, 1.2f, Mood.Day, Eats("bear", -640, "🍰"), Spot("speech", 0, -40, 480, 720, Friend("panda", 0, Pose.Eat, 1.2f, -400, "📜"),
                    View(Place.Party, 1.2f, Mood.Evening, Friend("pip", -360, Pose.Hold, 1.5f, -400, "🎤"), Pic("❤️", 380, -20, 720).Floating())), Eats("rabbit", 640, "🍦")),
                "Never mind! It came from her heart."),
            new("Two friends are holding each other. Find the hug!", "hug",
                View(Place.Garden, 1.2f, Mood.Day, Spot("wave", -520, -40, 500, 700, Friend("jun", -520, Pose.Wave, 1.1f, -400)),
                    Spot("hug", 330, -40, 760, 700, Together("mei", Pose.Hug, "panda", 330, 1.1f, -400),
                        View(Place.Garden, 1.7f, Mood.Evening, Together("mei", Pose.Hug, "panda", -160, 1.35f, -400), Friend("snail", 620, Pose.Cheer, 1.3f, -400)))),
                "Snail wants one, too!"),
            new("Who keeps in touch, with a phone and a letter?", "keep in touch",
                View(Place.Station, 1.2f, Mood.Evening,
                    Spot("keep in touch", -330, -40, 900, 700, AsOne(Friend("pip", -640, Pose.Phone, 1.35f, -400), Friend("mouse", -110, Pose.Hold, 1.75f, -400, "💌")),
                        Friend("pip", -640, Pose.Phone, 1.35f, -400), Friend("mouse", -110, Pose.Wave, 1.75f, -400), Pic("💌", -130, 60, 200).Floating().Moves(-385, 390, .1f, 1)),
                    Spot("sleep", 560, -160, 560, 440, Friend("bear", 560, Pose.Sleep, 1, -400))),
                "Promise? Promise!"),
            new("What a success! Snail has won a gold cup.", "success",
                View(Place.Hills, 1.3f, Mood.Day, snail, Other("broken", "broken-chair", 0, -150, 470),
                    Spot("success", "🏆", 560, -110, 580,
                        _ => View(Place.Hills, 1.5f, Mood.Evening, Pic("🏆", 0, -140, 660), Friend("snail", 0, Pose.Cheer, 1, 130).Floating(),
                            Friend("fox", -600, Pose.Clap, 1.15f, -400), Friend("mouse", 600, Pose.Cheer, 1.5f, -400)))),
                "Success tastes best with friends."),
            new("\"I've learnt so much!\" Who has a gold star?", "certificate",
                View(Place.Library, 1.2f, Mood.Evening, Shows("mouse", -640, "🎁"), Shows("mei", 0, "🪁"),
                    Spot("certificate", 640, -40, 480, 720, Friend("jun", 640, Pose.Hold, 1.1f, -400, Certificate),
                        View(Place.Library, 1.7f, Mood.Day, Friend("jun", -330, Pose.Hold, 1.4f, -400, Certificate).Feels(Feeling.Proud), Pic("📚", 400, -90, 680)))),
                "Jun has read all these books!"),
            new("Do you remember when Fox dived? Find it!", "memory",
                View(Place.Bedroom, 1.3f, Mood.Evening, Spot("duck", -470, 35, 880, 560, Framed(OurDuck, -470, 35, 860, 540), Framed(OurDuck, -470, 35, 860, 540)),
                    Spot("memory", 470, 35, 880, 560, Framed(Diving, 470, 35, 860, 540), Surfaced)),
                "And he wants to dive again!"),
            new("Somebody is crying. Who needs a hug?", "hug",
                View(Place.Meadow, 1.1f, Mood.Night, Spot("friends", -590, -40, 600, 700, Together("fox", Pose.Hug, "bear", -590, 1.05f, -400)), Spot("singers", 20, -40, 480, 700, Friend("owl", 20, Pose.Sing, 1.15f, -400)),
                    Spot("hug", 620, -40, 480, 700, Friend("panda", 620, Pose.Cry, 1.15f, -400),
                        View(Place.Meadow, 1.4f, Mood.Night, Together("fox", Pose.Hug, "bear", -600, 1, -400), Together("panda", Pose.Hug, "owl", 40, 1.05f, -400), Friend("snail", 640, Pose.Cheer, 1.4f, -400),
                            Pic("❤️", -290, 350, 210).Floating().Comes(.2f)))), "Everybody needs a hug, even Snail."),
        }.Select(asked => asked.CoveredByItsAnswer())]), Grows.Rocket)
            .Ends("mouse", "Three, two, one! Is everybody here?")
            .Farewell(Goodbye);
    }
}

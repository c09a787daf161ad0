/*
 * Builds the pictures and questions of a lesson on food and table manners: a photo wall in V2,
 * riddles in V3, sentences with a gap in V4, yes or no after a talk in V6 and a closing quiz in
 * V9. Each of these puts its scenes together from View, Friend, Pic and the like, and hands them
 * to a builder such as AskOnPages, which gives back one Node. The five of them share Slurping.
 * Within a scene the pieces go from back to front, so a table follows whoever sits behind it. V6
 * and V9 keep some pieces in variables, since an Instead must name the very node it replaces.
 */
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// How one eats what the guests have brought.
public sealed partial class C12_L08
{
    /// <summary>Somebody with noodles in the mouth, which hang down so far.</summary>
    static Node Slurping(string who, float x, float size, float y, float length = 330, Pose pose = Pose.Stand)
    {
        // One noodle is a single curve that bends to one side at .3 of its length and to the other
        // at .7, then ends .4 of the swing away from its start. Noodle(-22, 26) with length 330
        // starts at (-22, 0), is pulled towards (4, 99) and (-48, 231), and ends at (-11.6, 330).
        Node Noodle(float at, float swing) => Stroke($"M {Point(at, 0)} C {Point(at + swing, length * .3f)} {Point(at - swing, length * .7f)} {Point(at + swing * .4f, length)}", 15, noodle);
        // The middle noodle has a negative swing, so it bends against its two neighbours and the
        // three don't look like copies. They're fixed to the face, not laid into the scene, so a
        // caller can add Comes or an item of clothing to the result and treat eater and noodles as
        // one. The bowl isn't part of it: callers add that themselves, after the eater.
        return Friend(who, x, pose, size, y).Feels(Feeling.Content).OnFace(AsOne(Noodle(-22, 26), Noodle(0, -30), Noodle(22, 24)), .24f, .2f);
    }

    /// <summary>
    /// Words and scenes are two lists in the same order, so a word added, dropped or moved above
    /// needs the same done to its scene below. A scene is a picture, the remark on it and a second
    /// picture that shows what came of it. When the taco bursts, its four fillings start together
    /// at (330, -60) and fly to x = -30, 210, 450 and 690, evenly about the taco, with y going 260,
    /// 170, 260, 170. Mouse and the plate are joined by AsOne so that one Moves carries both.
    /// </summary>
    public Node V2() => PhotoWall("bear", Place.Market,
        [
            Taught("curry", "This curry has nine spices and one brave carrot.", "Which food needs a glass of milk after it?"),
            Taught("taco", "You fold a taco and eat it before it opens again.", "Which one looks like a smile?"),
            Taught("sushi", "Sushi is cold rice with fish or cucumber on top.", "What fits into your mouth in one piece?"),
            Taught("slurp", "Yuki can slurp a noodle that's longer than a scarf.", "Which one can you hear in the next room?"),
            Taught("lay the table", "Before we eat, we lay the table. Plates don't walk.", "What's Jun doing with the knives and forks?"),
        ],
        (View(Place.Market, 1.6f, Mood.Day, Pic("🍛", 160, -100, 860), Pic("🥕", 160, 440, 330).Floating().Moves(160, 130, .2f, .8f), Friend("panda", -700, Pose.Mouth, 1.2f, -430)),
            "Milk! More milk! Has anybody seen the cow?", View(Place.Market, 1.6f, Mood.Evening,
                Friend("panda", -360, Pose.Mouth, 1.35f, -430).Feels(Feeling.Spicy), Pic("🔥", -60, 160, 260).Floating().Comes(.2f), Friend("🐄", 460, Pose.Hold, 1.4f, -430, "🥛"))),
        (View(Place.Hills, 1.3f, Mood.Day, Pic(Taco, 260, -80, 860).Wobbles(6, .2f), Friend(Luis, -600, Pose.Eat, 1.35f, -430, Taco)),
            "Too late! It has opened again.", View(Place.Hills, 1.3f, Mood.Evening,
                Friend(Luis, -560, Pose.Head, 1.3f, -430).FacingRight().Feels(Feeling.Surprised), Pic(Taco, 330, -130, 660).Turned(180), AsOne(new Sprite[] { "🍅", "🧀", "🥬", "🌽" }.Select((thing, i) => Pic(thing, 330, -60, 230).Floating().Moves(-30 + i * 240, 260 - i % 2 * 90, .2f + i * .1f, .7f))))),
        (View(Place.Restaurant, 1.4f, Mood.Day, Pic(Sushi, 300, -80, 800), Friend("mei", -560, Pose.Eat, 1.35f, -430, Sushi)),
            "One piece! Please don't ask Mei anything now.", View(Place.Restaurant, 1.6f, Mood.Evening,
                Friend("mei", -200, Pose.Mouth, 1.5f, -460).Feels(Feeling.Chews), Friend("mouse", 500, Pose.Ask, 1.3f, -430))),
        (View(Place.Restaurant, 1.8f, Mood.Evening, Slurping(Yuki, 0, 1.7f, -540, 420), Pic("🍜", 0, -300, 430).Floating()),
            "And who has the other end of the noodle? Me!", View(Place.Restaurant, 1.6f, Mood.Night,
                Slurping(Yuki, -430, 1.3f, -430, 330), Slurping("bear", 430, 1.2f, -430, 330), Pic("🍜", 0, -230, 430).Floating())),
        (View(Place.Kitchen, 1.3f, Mood.Day, Friend("jun", -60, Pose.Hold, 1.4f, -330, "fork"), Box(0, -350, 2000, 330, 0, "#FFF3DC", "#F2DDB6"), Pic("plate", -560, -170, 330), Pic("fork", -790, -170, 300), Pic("plate", 330, -170, 330), Pic("table-knife", 560, -170, 300), Pic("glass", 760, -120, 260)),
            "Plates don't walk. But this one has met Mouse!", View(Place.Kitchen, 1.4f, Mood.Evening,
                AsOne(Friend("mouse", 0, Pose.Head, 1.2f, -430).Feels(Feeling.Laughs), Pic("plate", 0, 110, 560).Floating()).At(-300, 0).Moves(200, 0, .2f, 2), Friend("jun", -700, Pose.Shrug, 1.2f, -430).Feels(Feeling.Surprised))));

    /// <summary>
    /// Six riddles, each with three words to choose from. The right word must be spelled the same
    /// in front and in the list of choices, and it stands in a different place from one page to the
    /// next: first, third, second, third, first, second.
    /// </summary>
    public Node V3()
    {
        // Saves repeating place and hour on the three kitchen pages, where just the zoom differs.
        // Pages that play elsewhere call View themselves.
        static Node Kitchen(float zoom, params IEnumerable<IPiece?> with) => View(Place.Kitchen, zoom, Mood.Day, with);
        // Each ToRead takes the right word, the choices, the riddle, the reply and the view, and
        // after these the pieces that come with the answer. Whatever would give the word away
        // belongs among those last pieces: the taco page shows just Luis on his hills at first.
        // The taco's three buttons use the values of SideBySide for y instead of x, which puts
        // them one above the other at x = -40.
        return AskOnPages(Place.Kitchen, "mum",
            ToRead("sushi", ["sushi", "taco", "pass"], "It's cold rice with a fish on its back.", "Hold on tight, fish!",
                Kitchen(1.3f, Friend(Yuki, -700, Pose.Wave, 1.2f, -420)), Pic(Sushi, 60, -80, 620).Comes(.1f)),
            ToRead("taco", ["curry", "slurp", "taco"], "It wears a yellow jacket and keeps its filling inside.", "Button up your jacket, taco!",
                View(Place.Hills, 1.2f, Mood.Day, Friend(Luis, -640, Pose.Point, 1.25f, -420).FacingRight()), Pic(Taco, -40, -80, 720).Comes(.1f), AsOne(SideBySide(3, 110).Select(y => Oval(-40, -120 + y, 46, 46, "#F2504B"))).Comes(.4f)),
            ToRead("curry", ["table manners", "curry", "sushi"], "Cook it slowly, and drink milk after it.", "Where's the milk? Quick!",
                Kitchen(1.6f, Friend(Priya, -620, Pose.Cook, 1.2f, -420)), Friend("fox", 40, Pose.Drink, 1.4f, -430, "🥛").Feels(Feeling.Cries).Comes(.1f), Pic("🔥", 40, 430, 190).Floating().Comes(.3f)),
            ToRead("slurp", ["pass", "taco", "slurp"], "It's rude in some houses and polite in others.", "Slurp politely, please!",
                View(Place.Restaurant, 1.4f, Mood.Evening, Friend("grandma", -640, Pose.Mouth, 1.2f, -420)), Slurping(Yuki, 20, 1.4f, -430).Comes(.1f), Pic("🍜", 20, -290, 330).Floating().Comes(.1f)),
            ToRead("table manners", ["table manners", "sushi", "slurp"], "Say \"please\", and don't put your hat into the soup.", "Good manners taste like dessert.",
                View(Place.Restaurant, 1.2f, Mood.Day, Pic("soup", -560, -200, 460), Pic("👒", -560, 10, 330).Floating()), Friend("panda", 20, Pose.Bow, 1.4f, -420).Comes(.1f), Pic("🍰", 300, -240, 260).Comes(.4f)),
            ToRead("pass", ["curry", "pass", "table manners"], "My arm is too short. Could you … me the salt, please?", "Here you are. Long arms help.",
                Kitchen(1.8f, Friend("mouse", -620, Pose.Beg, 1.3f, -420).FacingRight()), Friend("🐙", 60, Pose.Cheer, 1.5f, -330).Comes(.1f), Pic("🧂", -300, -60, 250).Floating().Comes(.2f)));
    }

    /// <summary>
    /// Six sentences, each with two scenes: how things stand while the word is missing, and how
    /// they are once it's there. The second scene isn't worked out from the first but written out
    /// again, so whatever should stay where it was needs the same numbers in both.
    /// </summary>
    public Node V4()
    {
        // The height at which people and tables stand in these scenes, well above the -420 or -430
        // of V3, as the sentence needs room below. Bowls, plates, the long table from Across and
        // the fox on the table have numbers of their own, so a change here must be followed there
        // by hand.
        const float feet = -270;
        // Takes neither zoom nor hour, unlike View. Both scenes of a page name the same place, so
        // the room stays and the eye goes to what has changed in it.
        Node There(Place place, params IEnumerable<IPiece?> with) => AboveWords(new(place), with);
        // A table as long as the room.
        static Node Across() => AsOne(Box(0, -245, 2000, 220, 0, "#5FA8A6", "#3F8785"), Box(0, -140, 2000, 110, 0, "#A5DAD3", "#8CCBC3"));
        // The word in square brackets is the one to find, and the string after it holds two wrong
        // ones, parted by a comma. They have the same form as the right word, such as "drunk,
        // worn" beside "eaten", so grammar alone doesn't settle it. Pieces that are gone in the
        // second scene have often gone into a hand: the chopsticks at (180, 10) are left out
        // there, and Panda eats with them.
        return new C12_L08_V4().OnPages(Place.Restaurant,
            ("Could you [pass] me the chopsticks, please?", "wash, ride",
                There(Place.Restaurant, Friend("panda", -560, Pose.Beg, 1.15f, feet).FacingRight(), Friend("bear", 380, Pose.Stand, 1.15f, feet), Across(), Pic("🍜", -560, -20, 300).Floating(), Pic("🥢", 180, 10, 270).Floating()),
                There(Place.Restaurant, Friend("panda", -560, Pose.Eat, 1.15f, feet, "🥢").Feels(Feeling.Yummy), Friend("bear", 380, Pose.Wave, 1.15f, feet), Across(), Pic("🍜", -560, -20, 300).Floating())),
            ("In Japan you may [slurp] your noodles.", "kick, iron",
                There(Place.LivingRoom, Friend(Yuki, 0, Pose.Hold, 1.2f, feet, "🍜")),
                There(Place.LivingRoom, Slurping(Yuki, 0, 1.2f, feet, 260), Pic("🍜", 0, -130, 290).Floating(), Pic("lamp", 560, 40, 420).Wobbles(20, .2f))),
            ("Have you ever [eaten] a taco without a napkin?", "drunk, worn",
                There(Place.Hills, Friend(Luis, -130, Pose.Hold, 1.15f, feet, Taco), Friend("fox", 480, Pose.Think, 1.15f, feet)),
                There(Place.Hills, Friend(Luis, -130, Pose.Laugh, 1.15f, feet), Friend("fox", 480, Pose.Eat, 1.15f, feet, Taco), Pic("🍅", 330, -230, 130).Comes(.3f), Pic("🧀", 640, -230, 130).Comes(.5f))),
            ("Fox sits on the table! Where are his [manners]?", "shoes, tacos",
                There(Place.Kitchen, Table(0, feet, 900, 260), Friend("fox", 0, Pose.Sit, .8f, -100)),
                There(Place.Kitchen, Table(160, feet, 760, 260), Pic("soup", 160, 70, 300).Floating(), Pic("🪑", -430, feet + 190, 440), Friend("fox", -430, Pose.Sit, .82f, feet + 90).Feels(Feeling.Shy))),
            ("Before we eat, we wash our [hands].", "hats, forks",
                There(Place.Kitchen, Friend("rabbit", 0, Pose.Stand, 1.15f, feet).Dressed(hands: "#8A5A3C")),
                There(Place.Kitchen, Friend("rabbit", 0, Pose.Wash, 1.15f, feet), Pic("🫧", 420, 260, 260).Floating().Comes(.2f))),
            ("Dad cooks, and the children [lay] the table.", "ride, climb",
                There(Place.Garden, Friend("dad", -420, Pose.Cook, 1.05f, feet), Table(330, feet, 760, 260)),
                There(Place.Garden, Friend("dad", -420, Pose.Cook, 1.05f, feet), Table(330, feet, 760, 260), Pic("plate", 130, 0, 210).Comes(.1f), Pic("plate", 500, 0, 210).Comes(.3f), Pic("fork", 310, 50, 170).Comes(.5f), Friend("jun", 790, Pose.Cheer, .95f, feet).Comes(.2f))));
    }

    // Yes and no, and what comes of it.
    public Node V6()
    {
        // Takes the hour as well, because the first page is in the evening and the others at the
        // inn are by day. Grandma's living room and the taco hills go through View.
        static Node Inn(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Restaurant, zoom, hour, with);
        // One array serves the five pages, so it must not be changed for a single one of them. The
        // answers run yes, no, yes, no, no, and each has to match one of these two strings.
        string[] both = ["yes", "no"];
        // These three stand in a view and are named again by an Instead further down. Both places
        // must use the same object: a second Friend or Pic with equal numbers would be another
        // node, and the old one would not be found by it.
        Node asks = Friend(Yuki, 60, Pose.Beg, 1.3f, -420), kicker = Friend("fox", 20, Pose.Think, 1.3f, -420), whole = Pic("plate", -480, -260, 430);
        // The talk in LooksFirst gives the grounds for the answers: Yuki allows slurping in Japan
        // and sushi with fingers, and Jun speaks up against forks for tacos. If a line there
        // changes, check the page that leans on it. On the first page the table and the bowl are
        // listed a second time after the slurping Panda, with the same numbers, or he would cover
        // the ones in the view. The with sets on each page what is said after a wrong choice.
        return AskOnPages(new C12_L08_V6(), Place.Restaurant, "panda",
            ToRead("yes", both, "May Panda slurp his noodles in Japan?", "Sluuurp! They're smiling at him.",
                Inn(1.3f, Mood.Evening, Friend(Yuki, -640, Pose.Stand, 1.15f, -420), Table(40, -430, 620, 220), Pic("🍜", 40, -90, 330).Floating()), Slurping("panda", 40, 1.35f, -430).Comes(.1f), Table(40, -430, 620, 220), Pic("🍜", 40, -90, 330).Floating(), Pic("💛", -640, 330, 190).Floating().Comes(.4f)) with { Wrong = "Think of Yuki and the swinging lamp." },
            ToRead("no", both, "Does Luis want a fork for his taco?", "Right, hands are the best forks.",
                Inn(1.6f, Mood.Day, Friend("bear", -600, Pose.Hold, 1.25f, -430, "fork")), Friend(Luis, 40, Pose.Eat, 1.35f, -430, Taco).Comes(.1f)) with { Wrong = "He said that tacos are shy." },
            ToRead("yes", both, "May Yuki eat sushi with his fingers?", "One bite, and it's gone.",
                Inn(1.2f, Mood.Day, Table(-540, -420, 640, 240), Pic(Sushi, -540, 0, 400).Floating(), asks), new Instead { of = asks }, Friend(Yuki, 40, Pose.Eat, 1.4f, -420, Sushi)) with { Wrong = "Many people in Japan do it." },
            ToRead("no", both, "Are table manners the same everywhere?", "That's why we ask first.",
                View(Place.LivingRoom, 1.4f, Mood.Evening, Friend("grandma", -620, Pose.Refuse, 1.2f, -420)), Slurping("bear", 20, 1.25f, -420).Comes(.1f)) with { Wrong = "Grandma and Yuki don't agree about noodles!" },
            ToRead("no", both, "Could you pass a plate with your foot?", "Fox has tried it. We've bought new plates.",
                Inn(1.8f, Mood.Day, whole, kicker), new Instead { of = kicker }, new Instead { of = whole }, Friend("fox", 20, Pose.Stand, 1.3f, -420).Feels(Feeling.Surprised), Pic("broken-plate", -420, -270, 430).Floating().Wobbles(8, .1f)) with { Wrong = "Not if you like the plate." })
            .LooksFirst(
                ([("panda", "Yuki, may I slurp here? My soup is very interesting.")],
                    Inn(1.4f, Mood.Day, Friend("panda", -400, Pose.Hold, 1.4f, -430, "soup"), Friend(Yuki, 420, Pose.Think, 1.3f, -420))),
                ([("pip", "In Japan you may, but we're at Grandma's.")],
                    Inn(1.7f, Mood.Day, Friend(Yuki, -360, Pose.Hush, 1.5f, -470), Friend("grandma", 460, Pose.Sit, 1.25f, -400))),
                ([("panda shy", "And may I eat sushi with my fingers?")],
                    Inn(1.3f, Mood.Day, Friend("panda", -360, Pose.Ask, 1.45f, -430), Table(420, -430, 760, 240), Pic(Sushi, 420, 20, 460).Floating())),
                ([("pip", "Yes, you may. Many people do.")],
                    Inn(1.9f, Mood.Day, Friend("panda", -360, Pose.Eat, 1.5f, -480, Sushi), Friend(Yuki, 400, Pose.Eat, 1.4f, -460, Sushi))),
                ([("jun worried", "Please don't eat tacos with a fork. They're shy.")],
                    View(Place.Hills, 1.3f, Mood.Day, Friend(Luis, -480, Pose.Refuse, 1.4f, -430), Pic(Taco, 300, -100, 660).Trembles(), Pic("fork", 300, 400, 330).Turned(180).Floating())));
    }

    /// <summary>
    /// Ten questions that go once more through the words of the lesson, then a last remark by Mei
    /// and a farewell picture. C12_L08_V9 plays the sound for a right or wrong click before the
    /// usual handling of it.
    /// </summary>
    public Node V9()
    {
        // For the two questions about noodles at home and for the farewell, where four friends
        // slurp side by side.
        static Node Home(float zoom, params IEnumerable<IPiece?> with) => View(Place.LivingRoom, zoom, Mood.Evening, with);
        // Passes null where V3 and V6 give a reply, so nothing is said about a single answer here.
        // The pieces in happens are handed on as one list and arrive in ToRead just as if they had
        // been written there one by one.
        static QuestionPage Ask(string word, string[] words, string line, Node place, params IReadOnlyList<IPiece?> happens) => ToRead(word, words, line, null, place, happens);
        // Kept in variables for the same reason as in V6. Both are replaced on the page that asks
        // for the chopsticks: they vanish from the table, and a new Panda at the same spot holds
        // them.
        var (chopsticks, panda) = (Pic("🥢", 330, -90, 240).Floating(), Friend("panda", -420, Pose.Beg, 1.1f, -410).FacingRight());
        // Choices carry their punctuation, so "table manners!" needs its mark in both places. The
        // clock shows 5:55 because the line says five to six. On the last page the dirty plates
        // are counted out from 0 to 8: each lies 44 higher than the one before, from -370 to -18,
        // and is pushed 16 aside on odd numbers. The spot on each is shifted by i * 37 % 90, which
        // gives 0, 37, 74, 21 and so on: it looks scattered but is the same each time.
        return Closing(AskOnPages(new C12_L08_V9(), Place.Park,
            Ask("curry", ["ice cream", "curry", "toast"], "Priya has been cooking it for three hours. What is it?",
                View(Place.Kitchen, 1.4f, Mood.Evening, Friend(Priya, -300, Pose.Cook, 1.2f, -410)), Pic("🍛", 190, -170, 430).Comes(.1f)),
            Ask("Yes, I have.", ["Yes, I am.", "Yes, I can.", "Yes, I have."], "Have you ever eaten a taco?",
                View(Place.Hills, 1.2f, Mood.Day, Friend(Luis, -360, Pose.Ask, 1.3f, -410)), Friend("fox", 160, Pose.Eat, 1.3f, -410, Taco).Comes(.1f)),
            Ask("Pass them, please.", ["Pass them, please.", "Give!", "Throw them!"], "The chopsticks lie at the other end. What do you say?",
                View(Place.Restaurant, 1.6f, Mood.Day, Friend("bear", 290, Pose.Stand, 1.15f, -400), Table(60, -390, 900, 260), panda, chopsticks), new Instead { of = chopsticks }, new Instead { of = panda }, Friend("panda", -420, Pose.Hold, 1.1f, -410, "🥢"), Pic("❤️", -420, 360, 170).Floating().Comes(.3f)),
            Ask("slurp", ["iron", "slurp", "kick"], "In Japan you may do this with noodles.",
                Home(1.3f, Table(-60, -410, 640, 220), Pic("🍜", -60, -60, 360).Floating()), Slurping(Yuki, -60, 1.35f, -410).Comes(.1f), Table(-60, -410, 640, 220), Pic("🍜", -60, -60, 360).Floating()),
            Ask("lay the table", ["lay the table", "lay an egg", "lie down"], "It's five to six, and the plates are still in the cupboard.",
                View(Place.Kitchen, 1.2f, Mood.Day, Clock(5, 55, -360, 230, 360), Table(60, -400, 900, 260)), Pic("plate", -200, -80, 230).Comes(.1f), Pic("plate", 60, -80, 230).Comes(.25f), Pic("plate", 320, -80, 230).Comes(.4f)),
            Ask("sushi", ["pancakes", "soup", "sushi"], "Cold rice, and some fish on top.",
                View(Place.Restaurant, 1.5f, Mood.Evening, Table(-120, -410, 1180, 240), Pic("🍚", -540, -40, 330).Floating(), Text("+", 170, -330, -40, 150, weight: 800), Pic("🐟", -110, -60, 330).Floating(), Text("=", 170, 100, -40, 150, weight: 800)), Pic(Sushi, 310, -50, 360).Floating().Comes(.1f)),
            Ask("table manners!", ["table tennis!", "table manners!", "tablets!"], "Panda says \"please\" and \"thank you\". What good …",
                View(Place.Castle, 1.3f, Mood.Day, Friend("panda", -460, Pose.Bow, 1.15f, -410)), Friend(King, 260, Pose.Clap, 1.15f, -410).Comes(.1f)),
            Ask("taco", ["taco", "newspaper", "blanket"], "It's folded, and it's from Mexico.",
                View(Place.Market, 1.2f, Mood.Day, Friend(Luis, -420, Pose.Ask, 1.2f, -410), Pic("🇲🇽", 160, 260, 330).Floating()), Pic(Taco, 130, -170, 480).Comes(.1f)),
            Ask("slurp!", ["splash!", "crash!", "slurp!"], "Yuki's bowl is empty. Where has the noodle gone?",
                Home(1.7f, Friend(Yuki, -280, Pose.Shrug, 1.35f, -430), Pic("plain-bowl", 190, -250, 330)), Pic("🎵", -280, 390, 170).Floating().Comes(.1f), Pic("💛", 60, 240, 230).Floating().Comes(.3f)),
            Ask("everybody", ["nobody", "everybody", "the hat"], "The plates are dirty, and they all have a cloth. Who washes up?",
                View(Place.Kitchen, 1.1f, Mood.Day, Friend("bear", -420, Pose.Hold, 1, -410, "towel"), Friend("fox", -80, Pose.Hold, 1, -410, "towel"), Friend("panda", 260, Pose.Hold, 1, -410, "towel"), AsOne(Enumerable.Range(0, 9).Select(i => AsOne(Oval(-760 + i % 2 * 16, -370 + i * 44, 330, 84, "#FFFFFF", "#C9D6E6"), Oval(-800 + i * 37 % 90, -396 + i * 44, 90, 24, "#C98A4B"))))),
                Pic("🫧", -240, 330, 260).Floating().Comes(.1f), Pic("🫧", 160, 380, 260).Floating().Comes(.3f), Pic("✨", 0, 200, 260).Floating().Comes(.5f))), Grows.Cake)
            .Ends("mei", "It's faster when we do it together!")
            .Farewell(([("grandma happy", "And now all together: sluuurp!")],
                Home(1.2f, Slurping("grandma", -560, 1.15f, -410), Slurping("bear", -180, 1.15f, -410), Slurping("fox", 220, 1.15f, -410), Slurping("panda", 600, 1.1f, -410))));
    }
}

/*
 * Makes three parts of a lesson about food from many places: V2 is a photo wall of five words, V3
 * asks riddles, and V4 has sentences with a gap. Each method describes its scenes piece by piece,
 * from back to front, and passes them to a builder that returns one Node. Small helpers draw what
 * comes up again or has to be reckoned out, such as noodles in a mouth, a laid place or flying
 * fillings. Where a piece has to give way to another, the same node must stand in the view and in
 * the Instead.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// What the guests have brought, and how one eats it. The long noodle comes by wherever they are.
public sealed partial class C12_L08
{
    /// <summary>Somebody with noodles in the mouth, which hang down so far.</summary>
    static Node Slurping(string who, float x, float size, float y, float length = 330, Pose pose = Pose.Stand)
    {
        // Starts at the mouth and bends one way and then the other, as far as swing says, while
        // length just stretches it. For Hanging(-22, 26) with length 480 the curve runs from (-22,
        // 0) by way of (4, 144) and (-48, 336) to (-11.6, 480).
        Node Hanging(float at, float swing) => Stroke($"M {Point(at, 0)} C {Point(at + swing, length * .3f)} {Point(at - swing, length * .7f)} {Point(at + swing * .4f, length)}", 15, noodle);
        // The swings 26, -30 and 24 let the middle noodle bend against the outer two. As the
        // noodles belong to the face, the result is still a friend that can put on a scarf.
        return Friend(who, x, pose, size, y).Feels(Feeling.Content).OnFace(AsOne(Hanging(-22, 26), Hanging(0, -30), Hanging(22, 24)), .24f, .2f);
    }

    /// <summary>
    /// The things start on one spot and fly apart, evenly about x. Four of them at (300, -130) end
    /// at x = -75, 175, 425 and 675, with y at 200, 90, 200, 90, each setting off .1 after the
    /// last. The 2f matters: with whole numbers 3 / 2 would be 1, and the row would lean to the
    /// right. A single thing goes straight up.
    /// </summary>
    static Node Mouthful(float x, float y, params IReadOnlyList<Sprite> things) => AsOne(things.Select((thing, i) => Pic(thing, x, y, 210).Moves(x + (i - (things.Count - 1) / 2f) * 250, y + 330 - i % 2 * 110, .2f + i * .1f, .6f)));

    /// <summary>
    /// The scenes follow the words above them one for one, each as a first picture, a remark and a
    /// second picture. In the street the first noodle is 480 long; in the second picture the one in
    /// Yuki's mouth is cut to 260, and a separate path, shifted to begin at (-260, -110), carries
    /// on round the lamp. Cloth comes before the mouse and the plate, so they run across in front
    /// of it.
    /// </summary>
    public Node V2() => PhotoWall("bear", Place.Market,
        [
            Taught("curry", "This curry has nine spices and one brave carrot.", "Which food needs a glass of milk after it?"),
            Taught("taco", "You fold a taco and eat it before it opens again.", "What must you eat before it opens again?"),
            Taught("sushi", "Sushi is cold rice with fish or cucumber on top.", "What fits into your mouth in one piece?"),
            Taught("slurp", "Yuki can slurp a noodle that's longer than his scarf.", "Which one can you hear in the next room?"),
            Taught("lay the table", "Before we eat, we lay the table. Plates don't walk.", "What's Jun doing with the plates and forks?"),
        ],
        (View(Place.Market, Mood.Evening, 1.5f, Pic(Curry, 130, -110, 800), Plank(-620, 190, 760, 44), Pic("🥕", -330, 330, 260).Moves(130, 230, .5f, .8f), Spices()),
            "Milk! More milk! Has anybody seen the cow?", View(Place.Market, Mood.Night, 1.6f,
                Friend("panda", -360, Pose.Mouth, 1.5f, -480).Feels(Feeling.Spicy), Pic("🔥", -130, 130, 300).Turned(80).Comes(.2f), Friend("🐄", 480, Pose.Hold, 1.9f, -480, "🥛"))),
        (View(Place.Desert, Mood.Evening, 1.4f, Trail(-130), Pic(Taco, 330, -90, 860).Wobbles(6, .2f), Friend(Luis, -480, Pose.Eat, 1.8f, -560, Taco)),
            "Too late! It has opened again.", View(Place.Desert, Mood.Night, 1.4f,
                Friend(Luis, -560, Pose.Head, 1.6f, -500).FacingRight().Feels(Feeling.Surprised), Mouthful(300, -130, "🍅", "🧀", "🥬", "🌽"), Pic(Taco, 300, -240, 700).Turned(180))),
        (View(Place.Snow, Mood.Day, 1.3f, Trail(-160), Friend("🐧", -640, Pose.Wave, 1.8f, -330), IceTable(), Pic(Sushi, -170, 0, 620), Pic(Cucumber, 480, 0, 620)),
            "One piece! Please don't ask Mei anything now.", View(Place.Snow, Mood.Evening, 1.5f,
                Friend("mei", -200, Pose.Mouth, 1.7f, -540).PutsOn("🧣").Feels(Feeling.Chews), Friend("🐧", 520, Pose.Wave, 1.6f, -430))),
        (View(Place.Street, Mood.Evening | Mood.Snow, 1.6f, Trail(-200, 70), Slurping(Yuki, 0, 1.9f, -640, 480).PutsOn("🧣")),
            "Now it's going round the street lamp!", View(Place.Street, Mood.Night | Mood.Snow, 1.3f,
                Pic("soft light", 430, 400, 800), Pic("scenery/street lamp", 430, 20, 900), Pic("scenery/street lamp lights", 430, 20, 900),
                Noodle("M 0 0 C 300 130 520 60 690 -60 M 640 -40 C 720 -80 720 -130 640 -150 M 640 -150 C 560 -130 560 -180 640 -200 M 640 -200 C 760 -230 700 -330 1000 -260").At(-260, -110), Slurping(Yuki, -330, 1.6f, -520, 260).PutsOn("🧣"))),
        (View(Place.Kitchen, Mood.Evening, 1.5f, Friend("jun", 0, Pose.Hold, 1.4f, -260, "plate"), Linen(), Laid(-720), Laid(-100), Laid(520)),
            "Oh! This plate has feet!", View(Place.Kitchen, Mood.Night, 1.5f,
                Friend("jun", -600, Pose.Shrug, 1.6f, -480).Feels(Feeling.Surprised), Cloth(), AsOne(Friend("mouse", 0, Pose.Head, 1.3f, -350), Pic("plate", 0, 70, 560)).At(-60, 0).Moves(420, 0, .2f, 2))));

    // Nine bowls with powder of nine colours.
    static Node Spices() => AsOne(SideBySide(9, 205).Zip<float, Color>(["#E23B2E", "#F5A623", "#7A4A2B", "#F7D23E", "#5E9E3A", "#C95F1E", "#3A2A24", "#E8D9B5", "#B5304F"])
        .Select(spice => AsOne(Cut("M -70 0 Q -20 -110 0 -112 Q 20 -110 70 0 Z", 16, spice.Second).At(spice.First, -318), Pic("plain-bowl", spice.First, -375, 190))));

    /// <summary>
    /// Everything is reckoned from size, so a place can shrink as a whole. At 320 the mat is 560
    /// wide and its middle lies 96 to the right of the plate, which lets it reach under the cutlery
    /// at x + 240. With x 620 apart, as in V2, there are 60 between two mats.
    /// </summary>
    static Node Laid(float x, float y = -215, float size = 320) => AsOne(Oval(x + size * .3f, y, size * 1.75f, size * .72f, "#FFC9A8", "#F29A7E"), Pic("plate", x, y, size), Pic("🍴", x + size * .75f, y, size * .75f));

    /// <summary>
    /// The pale strip lies along the upper edge of the block, at -430 + 400 / 2 = -230. The penguin
    /// is listed before this table and the food after it, so he stands behind and the food lies on
    /// top.
    /// </summary>
    static Node IceTable() => AsOne(Box(0, -430, 1980, 400, 0, "#BFE6FA", "#7DBDE6"), Box(0, -232, 1980, 34, 0, "#FFFFFF", "#DDF3FF"));

    /// <summary>
    /// Six riddles with four words each, among which the right one must appear exactly as it's
    /// written in front.
    /// </summary>
    public Node V3()
    {
        // Named because the view shows it and the Instead on the same page takes it away. The new
        // hat begins at the same (130, 160) and size, so the change goes unseen, and then it flies
        // to Panda at x = -560.
        var hat = Pic("👒", 130, 160, 480);
        // The sushi starts tilted by 14 and is turned back to 0 while it slides down. On the page
        // for "slurp" Cloth is listed again after Yuki, as he would otherwise stand in front of
        // the one in the view. The last riddle is marked as Mouse's, since it's his arm that is
        // too short.
        return AskOnPages(Place.Kitchen, "mum",
        ToRead("sushi", ["sushi", "taco", "pass", "curry"], "It's cold rice with a fish on its back.", "Hold on tight, fish!",
            View(Place.Snow, Mood.Day, 1.2f, Trail(-130), Pic("igloo", 210, 30, 620), Friend("🐧", -560, Pose.Cheer, 2, -420)), Pic(Sushi, -300, 330, 620).Turned(14).Moves(130, -190, .1f, .9f).Turns(0, .8f, .2f)),
        ToRead("taco", ["curry", "slurp", "taco", "sushi"], "It wears a yellow jacket and keeps its filling inside.", "Button up your jacket, taco!",
            View(Place.Desert, Mood.Day, 1.3f, Trail(-120), Friend(Luis, -560, Pose.Explain, 1.7f, -520).FacingRight()), Pic(Taco, 130, -90, 760).Comes(.1f), AsOne(SideBySide(3, 130).Select(y => Oval(130, -140 + y, 62, 62, "#F2504B", "#B82E33"))).Comes(.4f)),
        ToRead("curry", ["table manners", "curry", "sushi", "pass"], "Cook it slowly, and drink milk after it.", "Where's the milk? Quick!",
            View(Place.Kitchen, Mood.Evening, 1.6f, Friend(Priya, -560, Pose.Cook, 1.5f, -470)), Friend("fox", 190, Pose.Drink, 1.55f, -480, "🥛").Feels(Feeling.Spicy).Comes(.1f), Pic("🔥", 130, 470, 220).Comes(.3f)),
        ToRead("slurp", ["pass", "taco", "slurp", "curry"], "It's rude in some houses and polite in others.", "Slurp politely, please!",
            View(Place.LivingRoom, Mood.Night, 1.6f, Friend("grandma", -580, Pose.Refuse, 1.35f, -480), Cloth()), Slurping(Yuki, 90, 1.6f, -480).Comes(.1f), Cloth(), Dish("🍜", 90, 330)),
        ToRead("table manners", ["table manners", "sushi", "slurp", "pass"], "Say \"please\", and don't put your hat into the soup.", "Good manners taste like dessert.",
            View(Place.Restaurant, Mood.Evening, 1.5f, Friend("panda", -560, Pose.Mouth, 1.5f, -480).Feels(Feeling.Shy), Cloth(), Dish("soup", 130, 700), hat),
            new Instead { of = hat }, Pic("👒", 130, 160, 480).Moves(-560, 390, .1f, .7f), Dish("🍰", -440, 300).Comes(.5f)),
        ToRead("pass", ["slurp", "pass", "fold", "lay"], "<by=mouse>My arm is too short. Could you … me the salt, please?", "Here you are. Long arms help.",
            View(Place.ShipDeck, Mood.Day, 1.4f, Trail(-200), Friend("mouse", -560, Pose.Beg, 2, -480).FacingRight()), Friend("🐙", 160, Pose.Cheer, 2.1f, -420).Comes(.1f), Pic("🧂", -290, 60, 330).Comes(.3f)));
    }

    /// <summary>
    /// Each sentence has a scene before and a scene after its word is found. The place stays the
    /// same between the two, except for the washing of hands, which goes from the garden to the
    /// bathroom.
    /// </summary>
    public Node V4()
    {
        // Used for those who name it, such as Luis, Dad and Grandma. Panda, Bear and Yuki stand
        // lower behind the cloth, at -330, and Jun and Mei have -270 written out, so none of these
        // follow a change here.
        const float feet = -270;
        // Builds a whole scene and isn't the At that is called on a node, which shifts it, as in
        // Table just below.
        static Node At(Place place, Mood hour, params IEnumerable<IPiece?> with) => AboveWords(new(place, hour), with);
        // All sit at it as at home, a little higher above the words.
        static Node Table(params IEnumerable<IPiece?> dishes) => AsOne([Cloth(), .. dishes]).At(0, 130);
        // Order decides where Fox is: he comes after Table while he sits on it, and before it once
        // he stands behind it. Dishes given to Table are raised by 130 together with the cloth, so
        // their numbers don't compare with those of pieces outside. On the last page the three
        // places lie 420 apart, at size 230 instead of 320 to fit.
        return new C12_L08_V4().OnPages(Place.Restaurant,
            ("Could you [pass] me the chopsticks, please?", "lay, slurp",
                At(Place.Garden, Mood.Evening, Friend("panda", -430, Pose.Beg, 1.3f, -330).FacingRight(), Friend("bear", 260, Pose.Stand, 1.3f, -330), Table(Dish("🍜", -610, 280), Dish("🥢", 60, 290))),
                At(Place.Garden, Mood.Evening, Friend("panda", -430, Pose.Eat, 1.3f, -330, "🥢").Feels(Feeling.Yummy), Friend("bear", 260, Pose.Wave, 1.3f, -330), Table(Dish("🍜", -610, 280)))),
            ("In Japan you may [slurp] your noodles.", "fold, lay",
                At(Place.Restaurant, Mood.Night, Pic("🏮", -560, 300, 230), Pic("🏮", 260, 300, 230), Friend(Yuki, -150, Pose.Stand, 1.4f, -330), Table(Dish("🍜", -150, 300))),
                At(Place.Restaurant, Mood.Night, Pic("🏮", -560, 300, 230).Wobbles(24, .2f), Pic("🏮", 260, 300, 230).Wobbles(-24, .2f), Slurping(Yuki, -150, 1.4f, -330, 260), Table(Dish("🍜", -150, 300)))),
            ("Have you ever [eaten] a taco without a napkin?", "drunk, worn",
                At(Place.Desert, Mood.Day, Friend(Luis, -480, Pose.Ask, 1.2f, feet).FacingRight(), Friend("fox", 130, Pose.Hold, 1.35f, feet, Taco)),
                At(Place.Desert, Mood.Day, Friend(Luis, -480, Pose.Laugh, 1.2f, feet), Friend("fox", 130, Pose.Eat, 1.35f, feet, Taco).Feels(Feeling.Yummy),
                    Pic("🍅", -70, 60, 130).Moves(-130, -230, .2f, .4f), Pic("🧀", 330, 30, 140).Moves(420, -230, .3f, .4f))),
            ("Fox is sitting on the table! Where are his [manners]?", "shoes, tacos",
                At(Place.LivingRoom, Mood.Evening, Friend("grandma", -500, Pose.Shoulders, 1.1f, feet).Feels(Feeling.Surprised), Table(Dish("soup", 400, 250)), Friend("fox", 0, Pose.Sit, 1.1f, -360)),
                At(Place.LivingRoom, Mood.Evening, Friend("grandma", -500, Pose.Clap, 1.1f, feet), Friend("fox", 90, Pose.Beg, 1.25f, -330).Feels(Feeling.Shy), Table(Dish("soup", 400, 250)))),
            ("Before we eat, we wash our [hands].", "hats, tacos",
                At(Place.Garden, Mood.Day, Friend("rabbit", -130, Pose.Wave, 1.15f, feet).Dressed(hands: "#6B3F24"), Pic("🥕", -560, -180, 260), Pic("🥕", 330, -190, 260)),
                At(Place.Bathroom, Mood.Day, Friend("rabbit", -60, Pose.Wash, 1.15f, feet), Pic("🫧", 330, 230, 330).Comes(.2f), Pic("🫧", -560, 260, 260).Comes(.4f))),
            ("Dad cooks, and the children [lay] the table.", "pass, fold",
                At(Place.Kitchen, Mood.Evening, Friend("dad", -560, Pose.Cook, 1.05f, feet), Friend("jun", -20, Pose.Hold, 1.1f, -270, "plate"), Friend("mei", 380, Pose.Hold, 1.1f, -270, "fork"), Linen().At(0, -70)),
                At(Place.Kitchen, Mood.Evening, Friend("dad", -560, Pose.Cook, 1.05f, feet), Friend("jun", -20, Pose.Cheer, 1.1f, -270), Friend("mei", 380, Pose.Clap, 1.1f, -270),
                    Linen().At(0, -70), Laid(-500, -215, 230).Comes(.1f), Laid(-80, -215, 230).Comes(.2f), Laid(340, -215, 230).Comes(.3f))));
    }
}

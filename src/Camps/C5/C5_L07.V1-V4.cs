/*
 * Tells the birthday story in pictures, one for each spoken line: a story, a song, a talk and a
 * wall of photos. A month's name, as a string, picks both the scene and the calendar leaf, so its
 * spelling has to match everywhere. The small helpers build what comes back in several scenes, and
 * nearly all of it stands on one ground line at -430. Within a scene later pieces cover earlier
 * ones, and Panda's disguises depend on that order.
 */
namespace Kestova.Camps;

// A snowman, an envelope, a plant: wherever a cake is, Panda is something else.
public sealed partial class C5_L07
{
    /// <summary>
    /// A guest with a birthday: a paper crown, a happy face and feet on the ground line. Once a
    /// guest has to look surprised, V1 calls Friend directly, and the crown is gone as well.
    /// </summary>
    static Node Child(string who, float x, Pose pose, float size, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds, "paper-crown").Feels(Feeling.Happy);

    /// <summary>
    /// The middle lies .45 of the size above the ground line, so cakes of different sizes stand on
    /// the same ground. At 430 it is at -236.5, and at 480 it is at -214.
    /// </summary>
    static Node Cake(float x, float size = 430) => Pic("🎂", x, -430 + size * .45f, size);

    /// <summary>
    /// It must stay in calendar order, because it is zipped with places in rows. Zip stops at the
    /// shorter side: twelve places in V1 show the whole year, six places in V2 show January to
    /// June.
    /// </summary>
    static readonly string[] twelve = ["January", "February", "March", "April", "May", "June", "July", "August", "September", "October", "November", "December"];

    /// <summary>
    /// Each group is one month: first the friend speaks, then Panda, and the second picture gives
    /// his trick away. In January a white oval listed after him hides his lower half and makes him
    /// a snowman; on his line the oval stands empty at the side while he eats. In February and
    /// March the first picture shows only the envelope or the plant, and he comes out of it in the
    /// second. The opening leaves are listed from March to January, so that January lies on top.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "Look! This is my birthday calendar.", View(Place.LivingRoom, 1.4f, 0, 50, Friend("pip", -560, Pose.Point, 1.35f, -430).FacingRight().Feels(Feeling.Proud),
            Pic(Months.Picture("March"), 390, 20, 820).Turned(-10), Pic(Months.Picture("February"), 330, 20, 820).Turned(-5), Months.Leaf("January", 270, 20, 820))),
            ("pip", "A year has twelve months. When is your birthday?",
                View(Place.Party, 1.6f, 200, 50, [Friend("pip", -660, Pose.Ask, 1.35f, -430).FacingRight(), .. twelve.Zip(InRows(12, 4, 330, 270, 260, 110), (month, at) => Months.Leaf(month, at.X, at.Y, 296))]))],
        [("owl", "My birthday is in January.", In("January", 1.4f, 0, Friend("owl", -500, Pose.Clap, 1.35f, -430).OnFace(Pic("paper-crown", 0, 0, 0), -.5f, .7f), Cake(-60),
            Friend("panda", 420, Pose.Stand, 1.15f, -430, wears: "🎩").Wears(Clothes.Scarf).Feels(Feeling.Content), Oval(420, -330, 560, 330, "#FFFFFF", "#DCE9F7"), OnAPost("January", 800, 230, 300))),
            ("panda", "My birthday is in January, too!", In("January", 1.7f, -200, Oval(-620, -330, 560, 330, "#FFFFFF", "#DCE9F7"),
                Friend("panda", 0, Pose.Eat, 1.35f, -470, "🍰", "🎩").Wears(Clothes.Scarf).Feels(Feeling.Yummy), Friend("owl", 700, Pose.Mouth, 1.1f, -430).Feels(Feeling.Surprised)))],
        [("mei", "My birthday is in February.", In("February", 1.3f, 0, Child("mei", -430, Pose.Hold, 1.35f, "🧧"), Cake(0), Pic("🧧", 560, -130, 640))),
            ("panda", "My birthday is in February, too!", In("February", 1.6f, 200, Friend("panda", 60, Pose.Cheer, 1.25f, -330).Feels(Feeling.Yummy).Meant(),
                Pic("🧧", 60, -260, 760), Child("mei", -690, Pose.Mouth, 1.15f).FacingRight(), Pic("🍰", 600, -260, 330)))],
        [("rabbit", "My birthday is in March.", In("March", 1.4f, -100, Child("rabbit", -500, Pose.Water, 1.15f).FacingRight(), Cake(760, 400), Pic("🌱", 250, -230, 400))),
            ("panda", "March! My birthday is in March.", In("March", 1.8f, 100, Friend("panda", 0, Pose.Cheer, 1.5f, -520).Feels(Feeling.Laughs), Pic("🌱", 0, 420, 230),
                Oval(0, -470, 1000, 360, "#A9744B", "#7A4E2E"), Table(710, -430, 330, 180, "#FFB5A3"), Pic("🍰", 710, -160, 230), Friend("rabbit", -720, Pose.Mouth, .95f, -400).Feels(Feeling.Surprised)))],
        [("snail", "My birthday is in April.", In("April", 1.4f, 0, Friend("snail", -330, Pose.Cheer, 1.6f, -430), Pic("☂️", 330, 70, 600), Cake(330), OnAPost("April", 800, 230, 300))),
            ("panda", "Oh yes! April is my month!", In("April", 1.6f, -200, UnderUmbrella("panda", 60, 1.2f, -430, Feeling.Laughs), Table(-430, -430, 360, 160, "#FFB5A3"), Pic("🍰", -430, -175, 240), Friend("snail", 690, Pose.Stand, 1, -430).Feels(Feeling.Surprised)))],
        [("mouse", "My birthday is in May.", In("May", 1.4f, 0, Child("mouse", -500, Pose.Clap, 1.3f), Cake(-60), Tulips(), OnAPost("May", 800, 240, 300))),
            ("panda", "Yes! And mine is in May.", In("May", 1.8f, 200, Friend("panda", -60, Pose.Eat, 1.6f, -560, "🍰").Feels(Feeling.Yummy), Pic("🌷", -560, -130, 640), Pic("🌷", 500, -130, 640), Pic("🌷", 780, -170, 560)))],
        [("pip", "And in June? Panda, you have six birthdays!", In("June", 1.3f, 0, Friend("pip", -620, Pose.Swim, 1.2f, -330).FacingRight().Feels(Feeling.Surprised),
            Boat(250, -110, 1000, Friend("panda", 230, Pose.Cheer, 1, -290).Feels(Feeling.Laughs), Friend("jun", 540, Pose.Cheer, .95f, -290)))),
            ("panda", "Of course. I like cake!", View(Place.Party, 1.5f, 0, 50, AsOne(new[] { -750f, -470, 470, 750 }.Select((x, i) => Cake(x, 420 + i % 2 * 60))),
                Friend("panda", 0, Pose.Eat, 1.35f, -430, "🎂", "paper-crown").Feels(Feeling.Yummy)))]);

    /// <summary>
    /// The post reaches from the ground line up to the middle of the leaf, which is drawn over its
    /// top. For y 230 it is 660 high with its middle at -100, so it runs from -430 to 230. The
    /// leaf's middle has to be above -430, or the post has no height.
    /// </summary>
    static Node OnAPost(string month, float x, float y, float size) => AsOne(Plank(x, (y - 430) / 2, 30, y + 430), Months.Leaf(month, x, y, size));

    /// <summary>
    /// Panda is listed first, so the flowers cover him. They are 400 high and reach only to about
    /// -50, so his legs are hidden while his head looks out over them. The middle one stands
    /// exactly at his x, 20 lower than the other two.
    /// </summary>
    static Node Tulips() => AsOne(Friend("panda", 440, Pose.Stand, 1.1f, -430).Feels(Feeling.Content), AsOne(new[] { 250f, 440, 630 }.Select((x, i) => Pic("🌷", x, -250 - i % 2 * 20, 400))));

    /// <summary>
    /// Each of the first three lines covers two months but has only one scene, that of January,
    /// April or June, so the leaves on the posts are what names both months. The last line gathers
    /// all six in two rows of three, with Mei and Panda standing to the left and right of them.
    /// </summary>
    public Node V2() => Song("mei", "lantern",
        ("January, February, snow on the tree!",
            In("January", 1.3f, 0, Near("fir snow", 20, 60, 900), Friend("mei", -560, Pose.Dance, 1.3f, -420).Wears(Clothes.Scarf), OnAPost("January", 430, 150, 380), OnAPost("February", 780, -140, 380))),
        ("March and April, rain on me!", In("April", 1.4f, 100, UnderUmbrella("mei", -430, 1.25f), OnAPost("March", 250, 130, 420), OnAPost("April", 700, -60, 420))),
        ("May and June, the sun is here!", In("June", 1.3f, 0, Friend("mei", -430, Pose.Swim, 1.4f, -330), Pic("☀️", -110, 350, 270), OnAPost("May", 250, 170, 420), OnAPost("June", 700, 60, 420))),
        ("Six months now, that's half a year!", View(Place.Party, 1.6f, 0, 50,
            [Friend("mei", -700, Pose.Clap, 1.15f, -430), .. twelve.Zip(InRows(6, 3, 320, 320, 0, 90), (month, at) => Months.Leaf(month, at.X, at.Y, 310)), Friend("panda", 710, Pose.Cheer, 1, -430, wears: "paper-crown").Feels(Feeling.Laughs)])));

    // Bear's birthday is where he can't be.
    public Node V3() => TalkInPictures(View(Place.Kitchen, Mood.Day, 1.6f, Pic("pillow", -260, 10, 640).Floating(), Friend("bear", -260, Pose.SitOnTheGround, 1.45f, -430).Feels(Feeling.Asleep), Pic("🎂", 560, -170, 520), Pic("💤", 200, 250, 230)),
        ("bear", "When is your birthday, Rabbit?", View(Place.Kitchen, 1.5f, 100, Friend("bear", -430, Pose.Ask, 1.5f, -460).FacingRight().Feels(Feeling.Hungry),
            Views.LongTable(-300, "#FFE08A"), Pic("🎂", 330, -110, 480).Floating(), Pic("🥕", 330, 170, 260))),
        ("rabbit", "It's in March. And yours, Bear?", View(Place.Kitchen, 1.6f, -200, Friend("rabbit", -400, Pose.PointUp, 1.35f, -460).Feels(Feeling.Happy), Months.Leaf("March", 380, 60, 760))),
        ("bear", "I don't know. I'm always asleep on my birthday.", View(Place.Bedroom, Mood.Snow, 1.4f, 0, 50, Friend("bear", -60, Pose.SleepInBed, 1.5f, -430),
            Pic("🎂", 620, -200, 430), Pic("🎈", -720, 130, 330).Bobs(0, 20, .4f), Pic("💤", 330, 380, 230))),
        ("rabbit", "Then it's in January!", In("January", 1.5f, 0, Friend("rabbit", -430, Pose.Cheer, 1.35f, -440).Wears(Clothes.Scarf), Months.Leaf("January", 380, 60, 760))),
        ("bear", "Can I have one in May? In May I'm awake.", In("May", 1.5f, 100, Friend("bear", -400, Pose.Beg, 1.45f, -450).FacingRight().Feels(Feeling.Happy), Months.Leaf("May", 400, 60, 760))),
        ("rabbit", "Good idea! What do you want?", In("May", 1.8f, -100, Friend("rabbit", -500, Pose.Hold, 1.45f, -500, "✏️"), Pic(BearsMay, 360, 40, 800))),
        ("bear", "A pillow, please.", View(Place.Kitchen, 1.8f, 100, Friend("bear", -330, Pose.Beg, 1.45f, -460).FacingRight().Feels(Feeling.Tired), Thinks("pillow", 330, 150, 720))));

    /// <summary>
    /// Each entry is a photo, then a line, then the picture that shows what happened next. The six
    /// entries must stay in the order of the first six words, and the range fails if there are
    /// fewer. In March the plants shrink to .3 almost at once and then grow one after another. The
    /// tall one rises from -230 to 0 while it grows 2.7 times, with the same timing, so its foot
    /// stays near the ground, at about -395 before and -445 after. In June boat and dolphin are one
    /// piece, so they move together.
    /// </summary>
    public Node V4() => PhotoWall("panda", Place.LivingRoom, Words[..6],
        (In("January", 1.5f, 0, Oval(0, -600, 2300, 460, "#FFFFFF", "#D5E4F5"), Friend("panda", 0, Pose.Ski, 1.5f, -430).FacingRight().Feels(Feeling.Surprised).Wears(Clothes.Scarf),
            Pic("❄️", -600, 200, 330).Wobbles(20, .3f), Pic("❄️", 660, 280, 260).Wobbles(20, .6f)),
            "Bump! Now the snowman has my skis.", In("January", 1.5f, 0,
                Oval(0, -600, 2300, 460, "#FFFFFF", "#D5E4F5"), Friend("panda", -430, Pose.SitOnTheGround, 1.4f, -400).Feels(Feeling.Surprised).Wears(Clothes.Scarf), Pic("🎿", 380, -330, 560), Pic("⛄", 380, 30, 660))),
        (In("February", 1.6f, 100, Friend("panda", 0, Pose.Cheer, 1.4f, -430).Feels(Feeling.Laughs),
            AsOne(new[] { -680f, -400, 400, 680 }.Select((x, i) => Pic("🧧", x, 600, 330).Moves(x, -200 + i % 2 * 230, .1f + i * .12f, .8f)))),
            "Happy New Year! The dragon wants one, too.", In("February", 1.6f, 100,
                Friend("panda", -480, Pose.Hold, 1.3f, -430, "🧧").FacingRight(), Friend("🐉", 360, Pose.Cheer, 1.6f, -430))),
        (In("March", 1.6f, -100, Friend("panda", -480, Pose.Kneel, 1.35f, -430).FacingRight().Feels(Feeling.Surprised), Pic("🌱", 100, -200, 400).Grows(.3f, 0, .02f).Grows(1, .2f, .8f),
            Pic("🌱", 430, -220, 340).Grows(.3f, 0, .02f).Grows(1, .5f, .8f), Pic("🌱", 730, -200, 380).Grows(.3f, 0, .02f).Grows(1, .8f, .8f)),
            "Stop! You're too tall!", In("March", 1.6f, -100,
                Friend("panda", -480, Pose.PointUp, 1.2f, -430).FacingRight().Feels(Feeling.Surprised), Pic("🌱", 330, -230, 330).Moves(330, 0, .2f, 1.2f).Grows(2.7f, .2f, 1.2f))),
        (In("April", 1.5f, 200, UnderUmbrella("panda", -60, 1.2f), Friend("mouse", 430, Pose.Cheer, .9f, -430), Friend("snail", -560, Pose.Stand, .9f, -430)),
            "Now they're dry, and I'm wet!", In("April", 1.5f, 200,
                Friend("panda", -520, Pose.Shoulders, 1.25f, -430).Feels(Feeling.Sad), Pic("☂️", 330, 100, 860), Friend("mouse", 180, Pose.Cheer, .85f, -430), Friend("snail", 500, Pose.Stand, .85f, -430))),
        (In("May", 1.6f, 0, Friend("panda", -480, Pose.Clap, 1.4f, -430).FacingRight().Feels(Feeling.Content),
            AsOne(new[] { -20f, 360, 740 }.Select((x, i) => AsOne(Pic("🌷", x, -130, 560), Pic("🐝", x + 300, 420, 170).Moves(x, 170, .2f + i * .2f, .8f))))),
            "Buzz! This bee likes my nose.", In("May", 1.6f, 0,
                Friend("panda", 0, Pose.Shrug, 1.45f, -480).Feels(Feeling.Surprised), Pic("🐝", 800, 430, 230).Moves(30, 90, .2f, 1), Pic("🌷", -640, -160, 500), Pic("🌷", 640, -160, 500))),
        (In("June", 1.4f, 0, Boat(0, -110, 1250, Friend("panda", -60, Pose.Sweep, 1.15f, -330, "scenery/paddle").Feels(Feeling.Shouts), Friend("mouse", 330, Pose.Sweep, 1, -260, "scenery/paddle")).Bobs(0, 30, .3f, .6f)),
            "We're so fast! Look who's pulling us!", In("June", 1.4f, 0,
                AsOne(Boat(260, -110, 950, Friend("panda", 200, Pose.Cheer, 1, -300).Feels(Feeling.Laughs), Friend("mouse", 480, Pose.Cheer, .85f, -240)),
                    Pic("dolphin swims", -560, -60, 620)).Moves(-60, 0, .3f, 2))));
}

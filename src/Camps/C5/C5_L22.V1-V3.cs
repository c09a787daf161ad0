/*
 * Builds three picture stories about Grandma's old box, each returned as one node from
 * PictureForEachLine.Story. V1 to V3 hand it lists of speaker, line and picture, and the small
 * static helpers make what the pictures share: people in costume, furniture, the lantern and the
 * old photos. The helpers keep no state and work in scene units, with y growing upwards, most
 * figures standing near -395 and things on the long table resting near -230. Later pieces lie over
 * earlier ones, so the order of arguments is part of each picture. V4 to V8 draw with the same
 * helpers, so a change here is seen there too.
 */
namespace Kestova.Camps;

// What is in the box, and who Grandma was.
public sealed partial class C5_L22
{
    // Their stems end in whatever stands before them.
    static Node Flowers(float x, float y, float size) => Group("flowers", x, y, 0, 0,
        Pic("🌷", -size * .3f, 0, size).Turned(-20), Pic("🌻", size * .3f, 0, size).Turned(20), Pic("🌹", 0, size * .12f, size));

    // The garden, between two curtains.
    static Node Window(float x, float y, Mood mood) => AsOne(
        Kit.Window(x, y, 780, 540, Landscape(new(Place.Garden, mood), .65f)),
        AsOne(new[] { -1, 1 }.Select(side => Box(x + side * 440, y, 170, 680, 50, "#FF9CB0", "#F27D97"))));

    /// <summary>
    /// She is the ordinary "grandma" friend with a hat and a red dress, so a new look for "grandma"
    /// reaches the captain as well. Size comes before y here, and y is where she stands.
    /// </summary>
    static Node Pirate(float x, Pose pose, float size, float y = -395, Sprite? holds = null) => Friend("grandma", x, pose, size, y, holds, "pirate hat").Dressed("#E5484D");

    // Grandma was a little girl then, and she had her glasses already.
    static Node Little(float x, Pose pose, float size, Sprite? holds = null) => Friend("👧🏻", x, pose, size, -395, holds, "hair bun").Dressed("#9B7BE0").Behind(Pic("round glasses", 0, 0, 0), .045f, .66f);

    /// <summary>
    /// The caller's pieces go in first, then a tinted sheet and a clear one with an edge 44 wide.
    /// Both must stay last: a piece put after them would lie untinted on top of the frame.
    /// </summary>
    static Node OldPhoto(Place room, float zoom, float x, params IEnumerable<IPiece?> with) =>
        View(room, Mood.Evening, zoom, x, 60, [.. with, Box(0, 0, 1960, 1120, 0, "#B9792E30"), Box(0, 0, 1960, 1120, 0, Color.Clear).Edged(44, "#FFF6E0")]);

    /// <summary>On a frame with two legs, so that everybody can see it.</summary>
    static Node Stood(Sprite look, float x, float y, float size)
    {
        // The ledge is a little above the picture's lower edge, at .42 of its size instead of .5.
        // For y = -70 and size 660 that is -70 - 277.2 = -347.2.
        var foot = y - size * .42f;
        // The legs reach from the floor at -430 up to the ledge, so their middle is halfway
        // between and their height is foot + 430: about 83 for a ledge at -347.2. Max keeps them
        // at least 20 high when the ledge is nearly on the floor or below it. Legs and ledge come
        // before the picture, which hides their joints.
        return AsOne([.. new[] { -1, 1 }.Select(side => Plank(x + side * size * .3f, (foot - 430) / 2, 34, Math.Max(20, foot + 430), "#B97B4B")), Plank(x, foot, size * .96f, 36, "#C98B5A"), Pic(look, x, y, size)]);
    }

    /// <summary>The lantern's light falls softly on all that is near.</summary>
    static Node Glow(float x, float y, float size) => AsOne(Pic("soft light", x, y, size * 2.2f).Lit("#FF7A55"), Pic("soft light", x, y, size * 1.3f).Lit("#FFC08A"));

    /// <summary>
    /// The cord ends at .47 of the size above the middle, just inside the picture, and the lantern
    /// is drawn over that end so that no gap shows. With y = 0 and size 430 it ends at 202, while
    /// the picture's edge is at 215. The lantern's top has to stay below 640, where the cord
    /// begins.
    /// </summary>
    static Node Hung(float x, float y, float size) => AsOne(Cord("#8A5A3C", 10, new(x, 640), new(x, y + size * .47f)), Pic(Lantern, x, y, size));

    /// <summary>
    /// The table is drawn first, so what is passed in stands in front of it. Whatever should rise
    /// from behind the table has to be placed before the call to Table, as V2 does with the
    /// flowers.
    /// </summary>
    static Node Table(params IEnumerable<IPiece?> on) => AsOne([Views.LongTable(-230, "#7CCFB5"), .. on]);

    /// <summary>
    /// The middle is found from the size, so things of different sizes stand on one line: size 400
    /// gives -62 and size 330 gives -91.4. The -230 must stay the same as in Table.
    /// </summary>
    static Node On(Sprite thing, float x, float size = 400) => Pic(thing, x, -230 + size * .42f, size).Floating();

    /// <summary>
    /// The mattress board's lower edge is at 10 - 35 = -25, which leaves room for the chest at
    /// (340, -235) with size 440, whose top is at -15, just behind or before the board. V8 puts its
    /// box in the same place, so moving the bed means moving both chests. The board comes last and
    /// covers the lower edge of the duvet.
    /// </summary>
    static Node HighBed() => AsOne(
        Box(900, -60, 80, 800, 30, "#B97B4B"), Box(-150, -190, 80, 540, 30, "#B97B4B"),
        Box(780, 190, 250, 150, 70, Color.White, "#E3E9F5"), Box(375, 90, 1000, 130, 50, Color.White, "#E3E9F5"), Duvet(250, 110, 760, 180, "#9B7BE0"), Box(375, 10, 1060, 70, 16, "#C98B5A", "#A9704A"));

    // It's late, and everybody should be asleep.
    static Node AtHome(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Evening, zoom, x, 60, with);

    /// <summary>
    /// The plot hangs on the order of the pairs: the key is found before the chest is open, and the
    /// photo is seen before Grandma wears the hat. In the third pair the abacus comes before the
    /// open chest in the list, so it seems to rise out of it.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("jun surprised", "Look, Mei! There is an old box under Grandma's bed.", AtHome(1.7f, 200,
                HighBed(),
                Pic("chest", 340, -235, 440).Floating(), Friend("jun", -560, Pose.Kneel, 1.26f, -395).FacingRight().Feels(Feeling.Surprised))),
            ("mei happy", "Let's open the box!",
                AtHome(1.4f, -100, Friend("jun", -560, Pose.Pull, 1.3f, -395).AtIt().FacingRight(), Pic("chest", 60, -150, 560).Moves(-60, -150, .2f, 1.2f), Friend("mei", 640, Pose.Cheer, 1.3f, -395)))],
        [("mei worried", "We can't open it. Where is the key?", AtHome(1.6f, 100, Pic("chest", 330, -90, 760).Wobbles(4, .4f).Wobbles(4, 1), Friend("mei", -480, Pose.Shrug, 1.4f, -395).FacingRight())),
            ("grandma laughs", "Here it is, in my shoe!", AtHome(1.7f, -200, Friend("grandma", -100, Pose.Hold, 1.25f, -395, "key in a shoe").Feels(Feeling.Laughs)))],
        [("jun", "Oh! A fan! And what is this?",
            AtHome(1.6f, 0, Friend("jun", -330, Pose.Hold, 1.44f, -395, Fan).FacingRight().Feels(Feeling.Surprised), Stood(WaitingAbacus, 330, 130, 430), Pic("open chest", 330, -190, 620))),
            ("grandma proud", "It's an abacus. One, two, three! I count with it.", AtHome(1.6f, 200, Friend("grandma", -430, Pose.Point, 1.3f, -395).FacingRight(), Stood("abacus with five", 380, 30, 800)))],
        [("mei happy", "Grandma has an old teapot, and a vase, and a lantern!", AtHome(1.4f, -200, Friend("mei", -600, Pose.Clap, 1.26f, -395).FacingRight(), Table(On(Teapot, -60), On(Vase, 330), Hung(740, 0, 430)))),
            ("grandma", "My mum gave them to me.",
                OldPhoto(Place.LivingRoom, 1.5f, 100, Friend("👩🏻", 100, Pose.Hold, 1.26f, -395, Teapot).Feels(Feeling.Happy), Little(-430, Pose.Clap, 1.15f).FacingRight(),
                    Kit.Table(640, -395, 560, 230), Pic(Vase, 500, -40, 270), Pic(WaitingAbacus, 770, -50, 270), Hung(640, 290, 300)))],
        [("jun", "There is a photo, too. Who is this pirate?", AtHome(1.5f, 100, Friend("jun", -640, Pose.Think, 1.25f, -395).FacingRight(), Photo(260, 20, 1.5f))),
            ("mei laughs", "She has a big hat, and she's laughing.", View(Place.ShipDeck, 1.6f, 0, 60, Pirate(0, Pose.Laugh, 1.26f, -395)))],
        [("grandma proud", "It's me! Where is my ship?", AtHome(1.6f, -100, Pirate(0, Pose.Cheer, 1.21f, -395))),
            ("grandpa laughs", "Here is your tea, Captain!", AtHome(1.4f, 200, Pirate(-430, Pose.Laugh, 1.15f, -395).FacingRight(), Friend("grandpa", 430, Pose.Hold, 1.21f, -395, Teapot).Feels(Feeling.Laughs)))]);

    /// <summary>
    /// Each measure is multiplied by size, so one number scales the photo whole. At 1.5 the paper
    /// is 705 by 780 and the view 615 by 630, while the ship behind is 1140 wide and the mask cuts
    /// its sides. The view sits 20 * size above the middle, which leaves a border of 45 above and
    /// 105 below.
    /// </summary>
    static Node Photo(float x, float y, float size) => Group("photo", x, y, 470 * size, 520 * size, Panel("paper", 0, 0, 470 * size, 520 * size, "#FFFBF0"),
        Group("view", 0, 20 * size, 410 * size, 420 * size, new Mask { Radius = 20 },
            Group("place", 0, 0, 760 * size, 428 * size, new Backdrop(Place.ShipDeck)), Pirate(0, Pose.Cheer, .58f * size, -205 * size)));

    // Everything has a story, and Grandma acts it.
    public Node V2() => PictureForEachLine.Story(
        [("grandma", "Everything is on the table now. Look!", View(Place.LivingRoom, 1.3f, 0, 60, Pirate(-720, Pose.Explain, 1.02f, -395).FacingRight(),
            Table(On(WaitingAbacus, -390, 330), On(Teapot, -50, 330), On(Fan, 240, 300), On(Vase, 510, 350), On(Lantern, 780, 350))))],
        [("grandma", "This is my abacus. It's older than Dad.",
            View(Place.LivingRoom, 1.6f, 200, 60, Friend("dad", -430, Pose.Shrug, 1.21f, -395).FacingRight(), Stood(WaitingAbacus, 360, -70, 660), Friend("mouse", 360, Pose.Cheer, .6f, 176).Meant())),
            ("grandma", "The teapot is hot. Who wants tea?", View(Place.Kitchen, 1.6f, -200, 60, Friend("grandpa", -480, Pose.Beg, 1.26f, -395).FacingRight(), Table(On(Teapot, 330, 640)), Pic("💨", 60, 300, 260).Comes(.4f)))],
        [("grandma", "The fan is from my wedding.", View(Place.Party, 1.5f, 100, 60, Friend("grandma", -330, Pose.Hold, 1.21f, -395, Fan).Dressed(Color.White, Color.White).Feels(Feeling.Shy),
            Friend("grandpa", 330, Pose.Promise, 1.21f, -395).Dressed("#8C93A8", "#6F768B", "lapels and tie"), Pic("❤️", 0, 380, 210).Comes(.4f))),
            ("grandma", "These flowers are fresh, but the vase is old.", View(Place.Garden, 1.6f, 0, 60, Friend("mei", -480, Pose.Point, 1.3f, -395).FacingRight(), Flowers(330, 700, 380).Moves(330, 270, .2f, .6f), Table(On(Vase, 330, 560))))],
        [("grandma", "And the red lantern says: Welcome!", View(Place.ShipDeck, Mood.Night, 1.5f, -100, 60, Glow(330, 100, 900),
            Cord("#8A5A3C", 12, new(330, 540), new(330, 380)), Hung(330, 100, 620).Wobbles(5, .3f), Pirate(-480, Pose.Explain, 1.15f).FacingRight()))]);

    // While Jun wins biscuits, somebody behind the bush becomes rounder and rounder.
    public Node V3()
    {
        // The bush comes after Grandpa and hides his lower half, and it grows with him: size 1.2
        // gives a bush of 672. The story raises round from 0 over .3 and .6 to .8.
        static Node Thief(float x, float round, float size = .95f) => AsOne(Friend("grandpa", x, Pose.Eat, size, -280, "🍪").Round(round).Feels(Feeling.Yummy), Near("bush", x, -300, 560 * size));
        // Four lie in a row, and the next row is 95 higher and shifted by 55, so its biscuits rest
        // between those below. Seven give four at the bottom and three on top. Zero gives the bare
        // table, which the last picture needs.
        static Node Biscuits(float x, int count) => AsOne([Kit.Table(x, -390, 560, 200), .. Enumerable.Range(0, count).Select(i => Pic("🍪", x - 180 + i % 4 * 120 + i / 4 * 55, -130 + i / 4 * 95, 150))]);
        // Three things must move on together: the light goes from day to night, the abacus shows
        // five and then twenty as the words say, and the thief gets rounder. In the last picture
        // the bush is gone and Grandpa has round 1, beside an empty table.
        return PictureForEachLine.Story(
            [("jun", "Grandma, is this a toy?", View(Place.Garden, 1.5f, 100, Friend("jun", -430, Pose.Hold, 1.5f, -400, WaitingAbacus).FacingRight().Feels(Feeling.Surprised), Thief(780, 0), Biscuits(330, 7))),
                ("grandma", "No, it's an abacus. It's my old computer.", View(Place.Garden, 1.7f, -200, Friend("grandma", 400, Pose.Explain, 1.3f, -400), Stood(WaitingAbacus, -360, 30, 760)))],
            [("jun", "A computer? Can I play games on it?", View(Place.Garden, 1.8f, 200, Thief(640, .3f, 1.2f), Friend("jun", -160, Pose.Cheer, 1.6f, -395))),
                ("grandma", "Of course. What is two and three?", View(Place.Garden, Mood.Day, 1.5f, Friend("grandma", -600, Pose.Count, 1.2f, -400).FacingRight(), Stood("abacus with five", 300, 60, 860)))],
            [("jun", "Click, click … It's five!", View(Place.Garden, Mood.Evening, 1.6f, -100, Thief(-720, .6f), Friend("jun", -180, Pose.Count, 1.35f, -400).FacingRight(), Stood("abacus with five", 500, 60, 700))),
                ("grandma", "Very good! You've won a biscuit.", View(Place.Garden, Mood.Evening, 1.6f, 200, Friend("grandma", -460, Pose.Point, 1.3f, -400, "🍪").FacingRight(), Friend("jun", 330, Pose.Beg, 1.2f, -400), Thief(780, .8f, .8f)))],
            [("jun", "Click, click, click! It's twenty!", View(Place.Garden, Mood.Evening, 1.5f, -200, Friend("jun", -560, Pose.Cheer, 1.35f, -400).FacingRight().Feels(Feeling.Proud), Stood("abacus with twenty", 330, 60, 800))),
                ("grandma", "Twenty biscuits! But where are they?", View(Place.Garden, Mood.Night, 1.4f,
                    Friend("grandma", -520, Pose.Shrug, 1.2f, -400).FacingRight().Feels(Feeling.Surprised), Biscuits(0, 0), Friend("grandpa", 560, Pose.Eat, 1.3f, -400, "🍪").Round(1).Feels(Feeling.Yummy)))]);
    }
}

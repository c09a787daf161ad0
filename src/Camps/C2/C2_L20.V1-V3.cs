/*
 * Builds three activities: a story told line by line, a wall of photos, and a talk between Fox and
 * Bear. V1, V2 and V3 hand their texts and ready-made pictures to a shared builder and return the
 * node it gives back; the static methods make the pictures and the pieces in them. Nothing is kept
 * between calls, so a picture can be changed alone, but Logs also serves other activities of this
 * class. Within a picture the arguments run from back to front and y grows upwards, so swapping
 * two of them changes who hides whom.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// The house is built in a day, and Bear sleeps through the night before the cake.
public sealed partial class C2_L20
{
    /// <summary>
    /// Eleven lines have eleven pictures. Each tuple holds the speaker with a mood, the words and
    /// the picture, so a line that is moved takes its picture along. The first inner list has one
    /// line, the others have two. The "🐘" given to Speaks must be the same string as in the tuples,
    /// where it speaks three times.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox happy", "What a nice tree! Let's build a house up there!", UnderTheTree())],
        [
            ("panda", "I have wood and a ladder. Do you have a hammer?", PandaCarriesAll()),
            ("fox proud", "Yes, I do! Knock, knock, knock!", OwlWantsToSleep()),
        ],
        [
            ("fox", "We have a wall. We have a door and a window.", BearBehindTheWall()),
            ("panda happy", "And a red roof! It's a tree house!", TheRoofComes()),
        ],
        [
            ("mouse happy", "Up, up, up the ladder!", UpTheLadder()),
            ("🐘", "And me? How do I get up?", ElephantLooksUp()),
        ],
        [
            ("🐘", "One foot on the ladder … Oh no!", OneFoot()),
            ("fox surprised", "Crack! We have no ladder now!", NoLadder()),
        ],
        [
            ("🐘", "I'm sorry! But I have a very long nose.", AVeryLongNose()),
            ("mouse laughs", "Yippee! Elephant is our ladder!", DownTheNose()),
        ])
        .Speaks("🐘", with: "bear");

    static Node UnderTheTree() => View(Place.Hills, 1.3f, -200, 60,
        Pic(Tree, 330, 330, 1600),
        Friend("fox", -330, Pose.PointUp, .85f, -380).Looks(8, -8),
        Friend("panda", -690, Pose.Head, .95f, -430).Feels(Feeling.Surprised).Looks(8, -8),
        Friend("🐌", 700, Pose.Stand, .5f, -380),
        Near("wildflowers", 860, -400, 600));

    /// <summary>
    /// The wood lies on Panda's raised paws because both stand at x -110 and the wood is 370 high.
    /// Move or resize one and the other has to follow.
    /// </summary>
    static Node PandaCarriesAll() => View(Place.Forest, 1.5f, 300, 0,
        Pic(Ladder, 560, -60, 900).Turned(12).Floating(),
        Friend("mouse", 620, Pose.Climb, .8f, -160).AtIt().Feels(Feeling.Happy),
        Friend("panda", -110, Pose.Cheer, 1.35f, -560).Feels(Feeling.Effort).Trembles(.2f),
        Pic(Wood, -110, 370, 560).Turned(-94),
        Near("bush", -860, -380, 700));

    /// <summary>
    /// The hammering is set to .4 and the burst to .6, so the bang follows the blow. Change the two
    /// times together.
    /// </summary>
    static Node OwlWantsToSleep() => AmongLeaves(Mood.Day,
        Stroke("M -1000 290 C -500 230 300 370 1000 280", 110, "#A9704A", "#7F5033"),
        Friend("owl", -530, Pose.Ears, 1.15f, -230, wears: "nightcap").Feels(Feeling.Angry).Looks(8, 2),
        Hammers(Friend("fox", 330, Pose.Hold, 1.35f, -330, Hammer).Feels(Feeling.Proud), .4f),
        Plank(430, -330, 900, 90),
        Pic("💥", 60, -190, 270).Comes(.6f));

    /// <summary>
    /// Bear is listed before the house and nearly shares its x, so the walls cover him and he looks
    /// out where the roof is still missing.
    /// </summary>
    static Node BearBehindTheWall() => AmongLeaves(Mood.Day,
        Friend("bear", -10, Pose.Cheer, 1, -80).Feels(Feeling.Happy),
        Pic(WithoutRoof, 0, 110, 1300).Floating(),
        Friend("fox", -720, Pose.Explain, 1.25f, -500, Hammer).Looks(8),
        Near("bough", 800, 400, 800).Mirrored());

    /// <summary>
    /// The stage before Ready stands there first, and the finished house comes over it at .5 with
    /// the same x and size, so just the roof seems to arrive. The window needs those same two
    /// numbers, because it is placed by fractions of the size: 150 + .091 * 1060 is about 246. It
    /// appears at .6, when the house it belongs to has come.
    /// </summary>
    static Node TheRoofComes() => View(Place.Hills, Mood.Evening, 1.1f, 90, 0,
        House(Ready - 1, 150, 1060),
        House(Ready, 150, 1060).Comes(.5f).Sounds("fx:bounce", .5f),
        AtTheWindow("fox", 150, 1060, Pose.Stand, Feeling.Laughs).Appears(.6f),
        Friend("panda", -560, Pose.Dance, .95f, -400).Feels(Feeling.Laughs));

    /// <summary>
    /// A ladder seen from close by, made of boxes. The rails at -230 and 330 have their middle at
    /// 50, where the rungs and Mouse are too. A rung is 620 wide, which is the 560 between the
    /// rails plus one rail's width of 60, so it ends flush with their outer edges. SideBySide gives
    /// steps along a row, but here they are used as heights.
    /// </summary>
    static Node UpTheLadder() => AmongLeaves(Mood.Evening,
        Box(-230, 60, 60, 1400, 24, "#F0B878", "#B8794A"),
        Box(330, 60, 60, 1400, 24, "#F0B878", "#B8794A"),
        AsOne(SideBySide(6, 230).Select(at => Box(50, at, 620, 56, 24, "#FFD09A", "#C98E5C"))),
        Friend("mouse", 50, Pose.Climb, 1.5f, -420).AtIt().Feels(Feeling.Happy).Moves(50, -250, .2f, 1.4f),
        Friend("🐞", 520, Pose.Stand, .5f, 90),
        Near("bough", -760, 400, 800));

    // The house is much smaller than he is.
    static Node ElephantLooksUp() => View(Place.Hills, Mood.Evening, 1.2f, -100, 60,
        House(Ready, 470, 860),
        AtTheWindow("mouse", 470, 860, Pose.Stand, Feeling.Happy),
        Friend("🐘", -420, Pose.Stand, 1.95f, -480).FacingRight().Looks(8, -6),
        Near("wildflowers", 830, -400, 560));

    /// <summary>
    /// The ladder leans at 12 and from .6 on it tips to 26, for the angle in Turns is the one to
    /// arrive at, not one to add. Elephant is turned to 18 from the start, so he leans along with
    /// it.
    /// </summary>
    static Node OneFoot() => View(Place.Hills, Mood.Evening, 1.6f, 200, 160,
        Pic(Tree, 700, 480, 2000).Floating(),
        Pic(Ladder, 330, 0, 900).Turned(12).Floating().Turns(26, .6f, .6f),
        Friend("🐘", -190, Pose.Stand, 1.75f, -400).FacingRight().Turned(18).Feels(Feeling.Effort).Trembles(.3f),
        Friend("mouse", 760, Pose.Head, .7f, -400).Feels(Feeling.Scared));

    /// <summary>
    /// The house is the one without a ladder, since the broken one lies in front of it as a picture
    /// of its own. With the whole house there would be two ladders.
    /// </summary>
    static Node NoLadder() => View(Place.Hills, Mood.Evening, 1.4f, 0, 60,
        House(WithoutLadder, -440, 1000),
        Pic("broken-ladder", 100, -220, 420).Turned(-20),
        Friend("🐘", 420, Pose.Sit, 1.5f, -400).Feels(Feeling.Shy),
        Pic("💫", 330, 360, 260).Wobbles(20, .3f).Wobbles(20, 1),
        AtTheWindow("fox", -440, 1000, Pose.Stand, Feeling.Surprised));

    // Somebody in the house that stands there looks out.
    static Node AtTheWindow(string who, float x, float size, Pose pose, Feeling feeling) => Group("window", x + .091f * size, Ground + .448f * size, .19f * size, .15f * size,
        new Mask { Radius = 12 },
        Box(0, 0, .19f * size, .15f * size, 0, "#FFF3C4", "#FFCF7A"),
        Friend(who, 0, pose, .27f * size / 1000, (who == "mouse" ? -.105f : -.125f) * size).Feels(feeling));

    static Node AVeryLongNose() => AmongLeaves(Mood.Evening,
        Friend("🐘", 250, Pose.Stand, 2.05f, -500).Feels(Feeling.Shy),
        Friend("mouse", -560, Pose.Head, 1, -390).Feels(Feeling.Surprised).Looks(8, -2));

    /// <summary>
    /// Mouse starts at (60, 70), exactly where a run in Slides ends, so the first run begins like
    /// the later ones and nothing jumps.
    /// </summary>
    static Node DownTheNose() => View(Place.Hills, Mood.Evening, 1.2f, 190, 40,
        House(WithoutLadder, 420, 1060),
        AtTheWindow("panda", 420, 1060, Pose.Stand, Feeling.Laughs),
        Friend("🐘", -30, Pose.Stand, 1.3f, -390).Feels(Feeling.Laughs),
        Slides(Friend("mouse", 60, Pose.Cheer, .5f, 70), 1, 3, 5),
        Friend("fox", -700, Pose.Beckon, 1.1f, -430).Feels(Feeling.Happy));

    /// <summary>
    /// Lets Mouse run down the nose and come back up, once for each start time. The places are
    /// absolute and follow this one elephant, so they fit no other picture. A run takes 1.6 (the
    /// last move starts at 1.4 and lasts .2), so start times must lie at least that far apart; 1, 3
    /// and 5 leave a rest of .4.
    /// </summary>
    static Node Slides(Node mouse, params float[] times)
    {
        // For a start at 1 the way down goes from 1 to 1.9 in three moves, with the whoosh at 1.3,
        // when the steep part begins. After a short stop at the bottom the way up starts at 2.1
        // and is over at 2.6.
        foreach (var at in times) mouse
            .Moves(-130, 40, at, .3f)
            .Moves(-250, -150, at + .3f, .3f).Sounds("fx:whoosh", at + .3f)
            .Moves(-380, -370, at + .6f, .3f)
            .Moves(-130, 160, at + 1.1f, .3f)
            .Moves(60, 70, at + 1.4f, .2f);
        // The moves were added to the node that came in, so the call can stand right inside the
        // list of a View.
        return mouse;
    }

    /// <summary>
    /// Six photos, each with a small picture seen through FromNear, a sentence, and the large
    /// picture that belongs to it. No tuple names its word, so keep the order in mind when Words
    /// changes: tree, wood, ladder, wall, roof, hammer. What moves in pairs has the same times on
    /// purpose: the two walls beside Bear turn and slide apart from .4 for .5, and with different
    /// numbers they would not fall together.
    /// </summary>
    public Node V2() => PhotoWall("mei", Place.LivingRoom, Words,
        (FromNear(View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
            Pic(Tree, 90, -60, 640),
            Friend("🐦", 90, Pose.Sleep, .55f, 60),
            Friend("mouse", -110, Pose.PointUp, .4f, -390).Feels(Feeling.Surprised).Looks(8, -8))),
            "Good night, birds! Good night, Mouse!", View(Place.Hills, Mood.Night, 1.3f, 0, 60,
                Pic(Tree, 0, 0, 1050), Friend("mouse", -60, Pose.Sleep, .75f, 130).Meant(), Friend("🐦", 260, Pose.Sleep, .6f, 100).Floating().Meant(), Pic("💤", 130, 400, 170).Comes(.5f))),
        (FromNear(View(Place.Forest, 1.4f, 200, 60,
            Friend("panda", 60, Pose.Cheer, .8f, -430).Feels(Feeling.Effort).Trembles(.2f),
            Pic(Wood, 60, 80, 330).Turned(-94))),
            "The floor is here. Panda can dance!", View(Place.LivingRoom, Mood.Evening, 1.4f, 0, 60,
                Box(0, -430, 1960, 330, 0, "#D9A066", "#B97B45"), Box(0, -330, 1960, 8, 0, "#9A6238"), Box(0, -420, 1960, 8, 0, "#9A6238"),
                Friend("panda", 0, Pose.Dance, 1.35f, -400).Feels(Feeling.Laughs), Pic("🎵", 480, 260, 230).Comes(.4f)).Bare()),
        // It leads to the moon.
        (FromNear(View(Place.Hills, Mood.Night, 1.3f, 0, 60,
            Pic("🌙", 200, 30, 260),
            Pic(Ladder, 40, -180, 580).Turned(6),
            Friend("mouse", 40, Pose.Climb, .5f, -400).Moves(60, -160, .2f, 1.5f))),
            "Hello, moon! Mouse has cheese for you.", View(Place.Hills, Mood.Night, 1.45f, 0, -200,
                Pic("🌙", 130, 60, 760), Pic(Ladder, -380, -230, 760).Turned(6), Friend("mouse", 130, Pose.Hold, .8f, -190, "🧀").Meant())),
        (FromNear(View(Place.Beach, 1.4f, -100, 60,
            Friend("bear", 70, Pose.Eyes, .85f, -380).Does(Pose.Cheer, .9f),
            Pic(Wall, -70, -330, 290),
            Pic(Wall, 205, -330, 290))),
            "Boo! Now the wall is falling down!", View(Place.Beach, 1.4f, -100, 60,
                Friend("bear", 0, Pose.Shout, 1.4f, -430), Pic(Wall, -430, -200, 520).Turns(-80, .4f, .5f).Moves(-600, -300, .4f, .5f), Pic(Wall, 430, -200, 520).Turns(80, .4f, .5f).Moves(600, -300, .4f, .5f))),
        // He has painted it, and more.
        (FromNear(View(Place.Farm, 1.3f, 200, 60,
            Pic(Roof, 150, -130, 480),
            Friend("🐈", 150, Pose.Sit, .5f, -35).Feels(Feeling.Surprised),
            Friend("fox", -130, Pose.Hold, .8f, -440, "🖌️").FacingRight().Feels(Feeling.Proud))),
            "Is it Bear's hat? No, it's a roof!", View(Place.Farm, Mood.Evening, 1.3f, 200, 60,
                Friend("bear", 0, Pose.Shrug, 1.1f, -430).Feels(Feeling.Happy), Pic(Roof, 0, 560, 760).Moves(0, 230, .3f, .5f))),
        // A nut is all she wants to open.
        (FromNear(View(Place.Kitchen, Mood.Evening, 1.6f, -200, 60,
            Plank(60, -430, 1500, 170),
            Hammers(Friend("mouse", 200, Pose.Hold, 1.3f, -350, Hammer).Feels(Feeling.Effort), .2f),
            Pic("walnut", -90, -250, 240))),
            "Stop, hammer! It can fly!", View(Place.Kitchen, Mood.Evening, 1.6f, -200, 60,
                AsOne(Pic("💨", -560, 30, 300), Friend("mouse", -240, Pose.Fly, 1.1f, -230).FacingRight().Feels(Feeling.Surprised), Pic(Hammer, 60, 40, 560).Turned(-30)).Moves(200, 60, .2f, 1),
                Pic("walnut", 560, -300, 260))));

    /// <summary>
    /// Six lines but seven pictures. They are matched by order, not by name, so a new line needs
    /// its picture at the same place in the list. CakeForBear has no line and answers the last
    /// question after the talk.
    /// </summary>
    public Node V3() => TalkInPictures(
        [
            ("fox", "Bear! Do you have a hammer?"),
            ("bear", "Yes, I do. It's in my bed."),
            ("fox", "Ow! And do you have wood?"),
            ("bear", "Yes, I do … Good night!"),
            ("fox", "The tree house is finished. We have cake!"),
            ("bear", "Cake? Why are you so slow?"),
        ],
        AtBearsDoor(), HammerInBed(), OnHisToe(), OnTheWood(), UnderHisNose(), BearIsFaster(), CakeForBear());

    /// <summary>
    /// The two sounds at .1 and .5 are Fox's knocks; nobody is seen knocking. The light comes after
    /// the cottage and shares its x, so that it falls on the front.
    /// </summary>
    static Node AtBearsDoor() => View(Place.Forest, Mood.Night, 1.3f, -100, 60,
        Near("cottage", 420, 60, 1050).Lit("#9AA0D8"),
        Pic("soft light", 420, -60, 700),
        Friend("fox", -420, Pose.Shout, 1.35f, -500).FacingRight().Sounds("fx:bounce", .1f).Sounds("fx:bounce", .5f),
        Pic("🏮", -800, -150, 260));

    // Others have a teddy.
    static Node HammerInBed() => View(Place.Bedroom, Mood.Night, 1.6f, 0, 200,
        Box(0, 10, 1500, 640, 120, "#B9784A", "#7F5033"),
        Box(-60, 40, 900, 420, 150, Color.White, "#CFD3F2"),
        Friend("bear", -60, Pose.Stand, 1.35f, -520, wears: "nightcap").Feels(Feeling.Tired),
        Pic(Hammer, 330, 60, 400).Turned(30),
        Duvet(0, -370, 1500, 430, Color.Blue));

    /// <summary>
    /// The burst comes at .1, just before the first hop at .2. The hops are .7 apart, so each one
    /// can end before the next begins.
    /// </summary>
    static Node OnHisToe() => View(Place.Forest, Mood.Night, 1.5f, 200, 60,
        Friend("fox", -130, Pose.Toes, 1.5f, -390).Feels(Feeling.Cries).Bobs(0, 70, .2f).Bobs(0, 70, .9f).Bobs(0, 70, 1.6f),
        Pic(Hammer, 270, -270, 380).Turned(-60),
        Pic("💥", 60, -330, 260).Comes(.1f),
        Friend("🦔", 690, Pose.Cheer, .9f, -370).Feels(Feeling.Surprised));

    /// <summary>
    /// Two rows of logs make the bed, four below and three 130 higher. Bear has the same x and is
    /// listed after them, so he lies on top. If a row is added, he has to be lifted too.
    /// </summary>
    static Node OnTheWood() => View(Place.Forest, Mood.Night, 1.2f, 0, 40,
        Pic("🌙", 620, 330, 230),
        Logs(330, -300, 260, 4),
        Logs(330, -170, 260, 3),
        Friend("bear", 330, Pose.Sleep, 1.15f, -130, wears: "nightcap").Feels(Feeling.Asleep),
        Friend("fox", -480, Pose.Pull, 1.15f, -400).AtIt().FacingRight().Feels(Feeling.Effort));

    /// <summary>
    /// Lays logs in a row around x, each .66 of its size from the next: 260 gives steps of about
    /// 172. The angle looks random but is the same each time, as i * 37 % 14 is worked out from the
    /// left and stays between 0 and 13. The first four logs get 84, 93, 88 and 97, all close to
    /// lying flat.
    /// </summary>
    static Node Logs(float x, float y, float size, int count) => AsOne(SideBySide(count, size * .66f).Select((at, i) => Pic(Wood, x + at, y, size).Turned(84 + i * 37 % 14)));

    /// <summary>
    /// Fox stands between the house and Bear and faces right, so the cake is held out towards the
    /// sleeper.
    /// </summary>
    static Node UnderHisNose() => View(Place.Hills, Mood.Evening, 1.5f, -300, 60,
        House(Ready, -620, 820),
        Friend("bear", 480, Pose.Sit, 1.55f, -640, wears: "nightcap").Feels(Feeling.Asleep),
        Friend("fox", -80, Pose.Hold, 1.2f, -470, "🎂").FacingRight().Feels(Feeling.Proud).Looks(8, 2));

    // He has taken his bed along.
    static Node BearIsFaster() => View(Place.Hills, 1.1f, 0, 0,
        House(Ready, 560, 900),
        Pic("🎂", 480, 10, 130),
        Friend("bear", 60, Pose.Run, 1.05f, -420, wears: "nightcap").FacingRight().Feels(Feeling.Hungry),
        Pic("💨", -240, -260, 230),
        Friend("fox", -680, Pose.Crawl, .95f, -400).FacingRight().Feels(Feeling.Tired));

    /// <summary>
    /// The two strings after the height go by position: what is held comes first, then what is
    /// worn. Swapped, Bear would hold the nightcap.
    /// </summary>
    static Node CakeForBear() => AmongLeaves(Mood.Day,
        Friend("bear", 330, Pose.Eat, 1.5f, -560, "🍰", "nightcap").Feels(Feeling.Yummy),
        Friend("fox", -330, Pose.Shrug, 1.4f, -560).FacingRight().Feels(Feeling.Surprised));
}

/*
 * Builds three parts about a hat on its travels: V2 and V4 tell a tale in chapters, and V3 is a
 * wall of photos. Nearly every picture has its own static method, and small helpers give the hall,
 * the roof, the nest and the river the same look wherever they return. Flight puts the flying hat
 * and the picture after it into one group, where C2_L22_V2_animation01 swaps them by their place
 * as first and second child. V4 hands its lines and its pictures over separately, so both have to
 * keep the same order.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// The wind takes the king's hat; a bird lives in it, and a mouse goes to sea in it.
public sealed partial class C2_L22
{
    /// <summary>
    /// Each inner list is a chapter, and each line in it brings its own picture: nine lines in
    /// chapters of 2, 2, 1, 2, 1 and 1. The pictures follow the hat from place to place, so a
    /// chapter that moves breaks the tale. The emoji given to Speaks must be written just as in the
    /// lines, skin tone included.
    /// </summary>
    public Node V2() => PictureForEachLine.Story(
        [
            ("🤴🏻", "Good morning! Do you like my new hat?", AtTheMirror()),
            ("fox happy", "Yes, I do! It's a nice black hat.", FoxTriesIt()),
        ],
        [
            ("fox surprised", "Oh no! The wind is blowing!", WindAtTheCastle()),
            ("🤴🏻", "Stop! It's my hat!", HighAboveTheKing()),
        ],
        [("fox", "The hat is flying up, up, up! Now it's on the roof!", OnTheRoof())],
        [
            ("🐦", "Thank you! It's my new house.", ABirdMovesIn()),
            ("🤴🏻", "No, little bird! It's my hat!", NoseToBeak()),
        ],
        [("fox", "Blow, blow, blow! Now it's flying over the bridge!", OverTheBridge())],
        [("fox", "Down, down, down … Splash! It's in the river!", IntoTheRiver())])
        .Speaks("🤴🏻", with: "dad").Speaks("🐦", with: "mouse");

    /// <summary>
    /// The braces add to the list that the node already has; they don't put a new one in its place.
    /// The hall, window and banner go in first and the caller's pieces after them, so that people
    /// stand in front of the wall.
    /// </summary>
    static Node InTheHall(params IEnumerable<IPiece?> with) => new Node("page")
    {
        With =
        {
            Stretched("scenery/castle hall", 0, 0, 2100, 1180),
            Near("castle window", -560, 170, 760),
            Near("red banner", 800, 230, 520),
            with,
        },
    }.Fill();

    // He sees himself, and we see him twice.
    static Node AtTheMirror() => InTheHall(
        Oval(400, 60, 720, 900, "#F5C24A", "#C98A26"),
        Group("mirror", 400, 60, 640, 820, new Mask { Radius = 320 },
            Box(0, 0, 700, 900, 0, "#CFE9FF", "#F3E4FF"),
            King(20, Pose.Head, .95f, -470, "top hat").Feels(Feeling.Proud)),
        King(-380, Pose.Head, 1.25f, -640, "top hat").FacingRight().Feels(Feeling.Proud).Looks(8));

    /// <summary>
    /// The hat is made with 0 for its place and size, so it is OnFace that has to set them, from
    /// the two numbers after it. In this way the hat goes with Fox's head if he is moved or made
    /// larger.
    /// </summary>
    static Node FoxTriesIt() => InTheHall(
        King(620, Pose.Clap, 1.05f, -400).Feels(Feeling.Laughs),
        Friend("fox", -180, Pose.Explain, 1.7f, -800).FacingRight().Feels(Feeling.Happy).OnFace(Pic("🎩", 0, 0, 0), -.62f, 1.15f));

    // First the hat flies; then it has arrived somewhere.
    static Node Flight(float x, float y, float size, bool falls, Node arrived) => Group("flight", 0, 0, World.Width, World.Height,
        new C2_L22_V2_animation01(),
        Pic("🎩",
            x, y, size,
            new AnimateSpriteList { anim_interval = FlyingHat.Pace, charSprites = [.. falls ? FlyingHat.Film.Reverse() : FlyingHat.Film] }),
        Later(arrived));

    /// <summary>
    /// The king is drawn without his "top hat" here, because the hat is the one in Flight. It flies
    /// at size 560, and when the film has run once, a still hat of 260 takes over further up and to
    /// the right, as if it were far away. Flight sets no period, so the time comes from the film: 8
    /// sprites, for example, would take 9 intervals.
    /// </summary>
    static Node WindAtTheCastle() => View(Place.Castle, 1.5f, 260, 60,
        Pic("blowing-cloud", -540, 130, 800).Bobs(50, 0, .2f).Bobs(50, 0, 1.1f),
        King(330, Pose.Head, 1.3f, -520).Feels(Feeling.Surprised).Looks(4, 9).Turned(-9),
        Friend("fox", 760, Pose.Eyes, 1.1f, -480).Turned(-12),
        Flight(420, 250, 560, false, Pic("🎩", 740, 400, 260).Turned(24)),
        Pic("🍃", -100, -150, 150).Moves(1200, 60, .4f, 1.6f).Turns(500, .4f, 1.6f));

    // The hat looks down on them.
    static Node HighAboveTheKing() => View(Place.Castle, 1.15f, 0, -80,
        King(-420, Pose.Run, .5f, -360).FacingRight().Feels(Feeling.Surprised).Looks(6, 9).Moves(-60, -360, .1f, 3),
        Friend("fox", -760, Pose.Run, .4f, -360).FacingRight().Moves(-330, -360, .1f, 3),
        Pic("🎩", 380, 140, 760).Turned(28).Floating().Wobbles(8, .3f, .4f).Wobbles(8, 1.6f, .4f),
        Near("small cloud", -560, 240, 560));

    /// <summary>So near that its tiles go from one side to the other.</summary>
    static Node Roof(float x, float y) => AsOne([Near("cottage", x, y, 2100), .. Enumerable.Range(0, 3).SelectMany(row =>
        SideBySide(15, 142).Select(tile => Oval(tile + row % 2 * 71, -350 - row * 74, 152, 170, row % 2 == 0 ? "#E07A68" : "#CF6358", "#9E4048"))).Reverse()]);

    /// <summary>
    /// The roof comes before the hat, so that the hat lies on it. Roof's two numbers move the
    /// cottage only; its rows of tiles stay at y -350, -424 and -498 whatever is passed, so
    /// anything that sits on the tiles has to be placed by those.
    /// </summary>
    static Node OnTheRoof() => View(Place.Hills, 1.5f, 0, -200,
        Roof(-60, -830),
        Flight(60, 180, 560, false, Pic("🎩", 330, 240, 400)),
        Friend("fox", -640, Pose.PointUp, 1.2f, -560).FacingRight().Feels(Feeling.Surprised).Looks(8, 7));

    /// <summary>
    /// Bird and egg are placed from the middle of the hat and grow with it, so a caller changes
    /// only the size. At 620 the bird has scale 1. At 560 it has about .9 and stands 33.6 below the
    /// middle, with an egg of 84 at 112, 106.4.
    /// </summary>
    static Node Nest(float x, float y, float size, Pose bird) => InTheHat(x, y, size, AsOne(
        Friend("🐦", 0, bird, size / 620, -size * .06f).Feels(Feeling.Happy),
        Pic("🥚", size * .2f, size * .19f, size * .15f)));

    // It has brought an egg already, and a flower for the door.
    static Node ABirdMovesIn() => View(Place.Hills, 1.8f, 200, -260,
        Roof(-328, -1106),
        Nest(60, 60, 640, Pose.Cheer),
        Pic("🌻", 260, -70, 210).Turned(-12),
        Near("small cloud", 720, 260, 460));

    /// <summary>
    /// The view is the same as in the picture before, but roof and nest are 360 further right and
    /// the flower 350, which leaves room for the king. Move these three together. Ladder and king
    /// come before the roof, so its edge covers them where they meet.
    /// </summary>
    static Node NoseToBeak() => View(Place.Hills, 1.8f, 200, -260,
        Near("ladder", -430, -330, 900),
        King(-430, Pose.Shout, 1.5f, -690).FacingRight().Looks(8, 2),
        Roof(32, -1150),
        Nest(420, 10, 610, Pose.Stand),
        Pic("🌻", 610, -110, 190).Turned(-12));

    // The bird runs after its house, too.
    static Node OverTheBridge() => View(Place.River, Mood.Evening, 1.5f, 0, 100,
        King(-560, Pose.Run, .55f, -40).FacingRight().Moves(60, -5, .2f, 2),
        Friend("fox", -900, Pose.Run, .55f, -120).FacingRight().Moves(-340, -28, .2f, 2),
        Near("stone bridge", 0, -430, 1940).Lit("#FFC9B8"),
        Friend("🐦", 120, Pose.Fly, .5f, 130).FacingRight().Moves(400, 190, .3f, 2),
        Flight(420, 270, 560, false, Pic("🎩", 690, 340, 300).Turned(30)),
        Water(-380, "#F5B5C8"));

    /// <summary>
    /// Here the film runs backwards, so the hat comes down. Both splashes belong to the picture
    /// that follows the flight, so they can't be seen before the hat has landed; they stand 300 to
    /// each side of x 390, close to the nest's 380. Water and swells come last and cover the foot
    /// of the hat.
    /// </summary>
    static Node IntoTheRiver() => View(Place.Forest, Mood.Evening, 1.3f, 0, 220,
        Near("reeds", -800, 60, 620).Lit("#E0A8C0"),
        King(-330, Pose.Head, 1.25f, -490).FacingRight().Feels(Feeling.Sad).Looks(8, -2),
        Flight(300, 220, 640, true, AsOne(
            Nest(380, -70, 560, Pose.Cheer),
            Pic("💦", 90, 20, 190),
            Pic("💦", 690, 20, 190).Mirrored())),
        Water(-190, "#F0B0C8"),
        Near("swell", -330, -195, 760).Lit("#F5C4D0"),
        Near("swell", 380, -195, 620).Lit("#F5C4D0"));

    /// <summary>
    /// Each entry is a photo, a sentence and the larger scene in which that sentence comes true.
    /// The six follow the order of the words in V1, from blow to boat. Where several things fall,
    /// the index spreads them: the four ducks all start at y 640, stop at -270 and -40 by turns,
    /// and set off at .2, .4, .6 and .8.
    /// </summary>
    public Node V3() => PhotoWall("bear", Place.Park, Words,
        (FromNear(View(Place.Hills, 1.5f, 200, 40,
            Pic("blowing-cloud", -110, -10, 390).Bobs(30, 0, .2f).Bobs(30, 0, 1),
            Friend("fox", 240, Pose.Fly, .72f, -330).FacingRight().Turned(-24).Wears(Clothes.Scarf).Feels(Feeling.Surprised).Wobbles(6, .2f).Wobbles(6, 1),
            Pic("🍃", 30, -260, 110).Turned(30))),
            "Now Fox is blowing, and the wind is running away!", View(Place.Hills, 1.5f, 200, 40,
                Friend("fox", -430, Pose.Shout, 1.35f, -430).FacingRight(), Pic("💨", -60, 30, 330).Mirrored().Comes(.4f), Pic("blowing-cloud", 300, 130, 620).Moves(560, 230, .6f, 1.5f))),
        // He is too late.
        (FromNear(View(Place.Hills, 1.7f, 0, -330,
            Friend("fox", 70, Pose.PointUp, .52f, -400).Feels(Feeling.Surprised).Looks(0, 9),
            Pic("🎩", 70, -90, 230).Moves(100, 60, .2f, 1.2f).Turns(16, .2f, 1.2f))),
            "Up, up, up! Now the moon has a hat.", View(Place.Hills, Mood.Night, 1.45f, 0, -200,
                Pic("🌝", 0, -30, 660), Pic("🎩", 0, -500, 430).Moves(0, 350, .2f, .8f))),
        // There is enough for a bath.
        (FromNear(View(Place.Park, Mood.Rain, 1.5f, -260, 40,
            Friend("fox", -90, Pose.Shoulders, .74f, -380).Feels(Feeling.Sad),
            Friend("🦆", 285, Pose.Cheer, .5f, -190).Floating(),
            Pic("☂️", 200, -250, 400).Turned(180).Floating(),
            AsOne(SideBySide(4, 150).Select((x, i) => Pic("💧", 70 + x, 150, 125).Moves(70 + x, i % 2 * 90 - 20, .1f, .6f))))),
            "Down, down, down! Now it's raining ducks.", View(Place.Park, Mood.Rain, 1.4f, -260, 40,
                Friend("fox", 0, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Surprised), AsOne(new[] { -640f, -330, 330, 640 }.Select((x, i) => Pic("🦆", x, 640, 330).Moves(x, -270 + i % 2 * 230, .2f + i * .2f, .7f))))),
        (FromNear(OnTheRiver(Mood.Day, Color.White, 20,
            Near("sofa", 70, -200, 620),
            Friend("🐸", 70, Pose.Read, .82f, -390).Feels(Feeling.Content),
            Stretched("scenery/sea", 0, -530, 1980, 440),
            Pic("🐟", 310, -60, 130).Bobs(0, 50, .3f))),
            "The fish want to read, too.", OnTheRiver(Mood.Evening, "#F5B8C4", 20,
                Friend("🐸", 0, Pose.Read, 1.25f, -430).Feels(Feeling.Surprised), Stretched("scenery/sea", 0, -530, 1980, 440).Lit("#F5B8C4"),
                Pic("🐟", -900, 0, 400).Mirrored().Moves(-520, 30, .2f, .8f), Pic("🐠", 900, 130, 400).Moves(520, 130, .4f, .8f))),
        (FromNear(View(Place.River, 1.5f, 0, 160,
            Stretched("scenery/sea", 0, -420, 1980, 500),
            Friend("fox", -60, Pose.Walk, .56f, -245).FacingRight().Moves(60, -235, .1f, 1),
            Near("stone bridge", 70, -430, 860))),
            "Baa! Three sheep are going over it, too.", View(Place.River, 1.5f, 0, 160,
                Stretched("scenery/sea", 0, -480, 1980, 500), AsOne(SideBySide(3, 330).Select(x => Friend("🐑", x, Pose.Walk, .75f, -90).Floating())).Moves(-160, 0, .2f, 2), Near("stone bridge", 0, -330, 1500))),
        // A duck has it on a string.
        (FromNear(OnTheRiver(Mood.Evening, "#F5B8C4", 20,
            Group("boat", 170, -80, 0, 0, SailingBoat(0, 0, 470), Friend("mouse", -90, Pose.Wave, .62f, -160)).Wobbles(5, .2f, .4f),
            Stroke("M 0 0 Q 60 40 130 10", 9, "#FFF3DC").At(-110, -190),
            Friend("🦆", -170, Pose.Stand, .5f, -300),
            Stretched("scenery/sea", 0, -480, 1980, 440).Lit("#F5B8C4"))),
            "<by=bear>I want a boat, too. Oh, I'm wet!", OnTheRiver(Mood.Day, Color.White, 20,
                AsOne(SailingBoat(260, 60, 760), Friend("bear", -230, Pose.Shoulders, 1.1f, -330).Feels(Feeling.Surprised)).Moves(0, -90, .3f, 1), Stretched("scenery/sea", 0, -500, 1980, 520))));

    /// <summary>
    /// Speaker, line and picture stand together in one entry, so a new line can't be added without
    /// its picture. The chapters have 4, 3 and 4 entries; their order here is the order of the
    /// telling.
    /// </summary>
    public Node V4()
    {
        // The same object goes to Tell, which gives it the lines, and to Scene, which gives it the
        // pictures. With two objects, one would have lines and no pictures.
        var part = new C2_L22_V4();
        (string Who, string Line, Node Screen)[][] chapters =
        [
            [
                ("🤴🏻", "Hello, cow! Do you have my hat?", InTheWheat()),
                ("🐮", "Moo! No, I don't. I have a bell.", UnderTheBell()),
                ("🤴🏻", "Hello, Rabbit! Do you have my hat?", TwoEarsInTheBush()),
                ("rabbit", "No, I don't. I have a cap.", OutOfTheBush()),
            ],
            [
                ("mouse", "Here is the river. But I need a boat!", AtTheWideRiver()),
                ("mouse", "Oh! What is this? It's black, and it floats!", ThroughTheTelescope()),
                ("mouse", "It's a boat! My own little boat!", MouseSetsOut()),
            ],
            [
                ("🤴🏻", "Stop, Mouse! It's my hat!", FromTheBridge()),
                ("mouse", "Do you need it? I need a boat.", MouseAsks()),
                ("🤴🏻", "It's a very nice boat, Mouse. It's for you!", AFlagForTheBoat()),
                ("mouse", "Thank you! And I have a fish for you!", AFishForTheKing()),
            ],
        ];
        // The chapters become one flat list, because ShowContent looks a line up by GetOrder plus
        // the number of the picture. The three chapters therefore have to start at 0, 4 and 7: "Do
        // you need it?" is the second line of the last one, so 7 + 1 = 8. In the groups below, c +
        // i is 0 just for the first picture of the first chapter, as neither can be negative.
        Tell(part, [.. chapters.SelectMany(chapter => chapter).Select(said => (said.Who, said.Line))]);
        // Until it begins, only the first picture is there.
        return Scene(part, chapters.Select((chapter, c) => Group("chapter", 0, 0, World.Width, World.Height,
            chapter.Select((said, i) => c + i == 0 ? said.Screen : Later(said.Screen))))).Speaks("🤴🏻", with: "dad").Speaks("🐮", with: "bear");
    }

    /// <summary>
    /// Each strip is 1100 wide but stands only 760 from the next, so neighbours overlap by 340 and
    /// no gap shows between them.
    /// </summary>
    static Node Wheat(float y) => AsOne(SideBySide(3, 760).Select(x => Stretched("scenery/wheat", x, y, 1100, 420)));

    /// <summary>
    /// The wheat comes after the cow and the king and hides their feet, so both stand in the field.
    /// The little mouse comes after the wheat, or it would be lost in it.
    /// </summary>
    static Node InTheWheat() => View(Place.Farm, 1.35f, -180, 60,
        Friend("🐮", 430, Pose.Eat, 1.4f, -560, "🌾").Looks(-8),
        King(-430, Pose.Wave, 1.15f, -530).FacingRight().Looks(8, 3),
        Wheat(-330),
        Pic("🐁", 40, -170, 130));

    /// <summary>
    /// The bell hangs on the cow through OnFace, as the hat does on Fox, so it stays with her if
    /// she is moved. The two notes bob at .3 and .7, one after the other and not as a pair.
    /// </summary>
    static Node UnderTheBell() => View(Place.Farm, 1.9f, -420, 40,
        King(650, Pose.Ears, 1.05f, -480).Feels(Feeling.Surprised),
        Friend("🐮", -180, Pose.Laugh, 1.7f, -700).FacingRight().OnFace(Pic("🔔", 0, 0, 0), .62f, .5f),
        Pic("🎵", 330, 300, 190).Bobs(0, 50, .3f),
        Pic("🎶", 480, 130, 150).Bobs(0, 50, .7f));

    /// <summary>
    /// The roses have the rabbit's x and come after him, so he is seen only where he is taller than
    /// the bush. Put him after them and the surprise of the next picture is gone.
    /// </summary>
    static Node TwoEarsInTheBush() => View(Place.Garden, 1.3f, 260, 40,
        King(-480, Pose.Ask, 1.45f, -640).FacingRight().Looks(8),
        Friend("rabbit", 430, Pose.Stand, 1.05f, -560),
        Near("roses", 430, -250, 900));

    /// <summary>
    /// The rabbit grows from 1.05 to 1.7 and now rises well out of the roses, which still come
    /// after him and cover his feet. The cap has to be seen, since it is what he answers with.
    /// </summary>
    static Node OutOfTheBush() => View(Place.Garden, 1.8f, -260, 0,
        Friend("rabbit", 60, Pose.Cheer, 1.7f, -640).Wears("🧢", 0).Feels(Feeling.Laughs),
        Near("roses", 60, -420, 1300),
        King(-720, Pose.Think, .9f, -420).FacingRight());

    /// <summary>
    /// The water goes in first, so whatever the caller adds lies over it. A scene that wants
    /// something to stand in the river ends with a strip of "scenery/sea" of its own, lit with the
    /// same colour as the light given here; with another colour the strip would stand out from the
    /// water behind it.
    /// </summary>
    static Node OnTheRiver(Mood hour, Color light, float top, params IEnumerable<IPiece?> there) => View(Place.Forest, hour, 1.3f, 0, 220, [Water(top, light), .. there]);

    // She is small, and the river is wide.
    static Node AtTheWideRiver() => OnTheRiver(Mood.Evening, "#F5B8C4", 40,
        Oval(-560, -560, 1500, 460, "#7FBF5A", "#5C9A48"),
        Friend("mouse", -330, Pose.Think, 1.6f, -430).FacingRight().Looks(8),
        Near("reeds", -860, -180, 560).Lit("#E8B8B8"),
        Near("reeds", 820, -330, 620).Lit("#E8B8B8"),
        Pic("🐸", 420, -130, 330),
        Near("swell", 420, -270, 620).Lit("#F5C4D0"));

    /// <summary>
    /// The mask's radius of 440 is half of the group's 880, which makes the lens round; change one
    /// with the other. Places inside are counted from the middle of the lens. The hat starts at x
    /// 700 with size 560, so its left edge is at 420, just within the rim, and it drifts into sight
    /// until it is near the middle at 20.
    /// </summary>
    static Node ThroughTheTelescope() => Page(new Backdrop(Place.Paper),
        Box(0, 0, 1980, 1120, 0, "#2A1C3E"),
        Group("lens", 0, 50, 880, 880, new Mask { Radius = 440 },
            Landscape(new(Place.Forest, Mood.Evening), 1, 0, 170),
            Water(20, "#F5B8C4").At(0, -260),
            Pic("hat upside down", 700, -70, 560).Moves(20, -70, .2f, 2.2f),
            Stretched("scenery/sea", 0, -400, 1000, 360).Lit("#F5B8C4"),
            Pic("🐟", -260, -250, 170)));

    /// <summary>
    /// The mouse is placed from the middle of the hat, and the wobbles are on the whole, so boat
    /// and sailor rock as one. In the hat pictures of this chapter and the next, her scale is about
    /// .0014 of the hat's size: 860 gives 1.2 here, and 400 gives .55 under the bridge. Keep to
    /// that, or she seems to grow or shrink.
    /// </summary>
    static Node MouseSetsOut() => OnTheRiver(Mood.Evening, "#F5B8C4", 60,
        InTheHat(40, -130, 860, Friend("mouse", 0, Pose.Cheer, 1.2f, -110).Feels(Feeling.Laughs)).Wobbles(4, .3f, .5f).Wobbles(4, 1.8f, .5f),
        Near("swell", 40, -430, 1300).Lit("#F5C4D0"),
        Near("reeds", -860, -200, 700).Lit("#E8B8B8"));

    // He leans over the wall.
    static Node FromTheBridge() => OnTheRiver(Mood.Night, "#8C9CE8", -60,
        King(-300, Pose.Shout, .65f, -40).FacingRight().Looks(8, -9),
        Near("stone bridge", 0, -330, 1980).Lit("#A8A8E0"),
        InTheHat(420, -210, 400, Friend("mouse", 0, Pose.Row, .55f, -50)).Moves(470, -235, .3f, 2),
        Pic("🌕", 640, 330, 230));

    /// <summary>
    /// The same night and light as under the bridge, but seen from near: the hat goes from 400 to
    /// 1250 and the mouse from .55 to 1.8. The hat is so large and so low that its foot is out of
    /// the picture, so no strip of sea is needed before it.
    /// </summary>
    static Node MouseAsks() => OnTheRiver(Mood.Night, "#8C9CE8", 80,
        Pic("🌕", -560, 300, 260),
        InTheHat(60, -380, 1250, Friend("mouse", 0, Pose.Beg, 1.8f, -190).Feels(Feeling.Shy).Looks(-6, 8)),
        Near("reeds", 850, -130, 700).Lit("#8C98D8"));

    /// <summary>
    /// The flag comes before the hat in the list, so its pole stands behind the brim, and it
    /// appears only at .8, when the king has been seen first. The sea comes after king and hat and
    /// puts both in the water; the swells share their x, -360 and 430, and cover the line where
    /// they meet it.
    /// </summary>
    static Node AFlagForTheBoat() => OnTheRiver(Mood.Night, "#8C9CE8", 20,
        Pic("🌕", 700, 330, 230),
        King(-360, Pose.Hold, 1.35f, -560).FacingRight().Feels(Feeling.Happy).Looks(8, -3),
        Pic("🚩", 560, 130, 330).Comes(.8f),
        InTheHat(430, -150, 620, Friend("mouse", 0, Pose.Clap, .85f, -80).Feels(Feeling.Happy)),
        Stretched("scenery/sea", 0, -480, 1980, 400).Lit("#8C9CE8"),
        Near("swell", -360, -285, 760),
        Near("swell", 430, -285, 620));

    /// <summary>
    /// The flag doesn't come in again, as it has been there since the picture before. The fish goes
    /// from the mouse's side at x 330 towards the king at -330. It sets off at .3 and takes 1, so
    /// it arrives at 1.3, and the wobble at 1.5 begins when it is already still; a longer way needs
    /// a later wobble.
    /// </summary>
    static Node AFishForTheKing() => OnTheRiver(Mood.Night, "#8C9CE8", 20,
        Pic("🌕", -700, 330, 230),
        King(-330, Pose.Clap, 1.25f, -560).FacingRight().Feels(Feeling.Laughs),
        Pic("🚩", 640, 130, 330),
        InTheHat(430, -150, 700, Friend("mouse", 0, Pose.Laugh, 1, -60)),
        Pic("🐟", 330, 60, 300).Turned(-10).Moves(30, 130, .3f, 1).Wobbles(9, 1.5f),
        Stretched("scenery/sea", 0, -480, 1980, 400).Lit("#8C9CE8"),
        Near("swell", -330, -285, 760),
        Near("swell", 430, -285, 620));
}

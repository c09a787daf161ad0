/*
 * Builds the test of camp 3 out of separate rounds. V0 hands the round builders to Test and adds
 * two closing scenes, and each builder shown here returns one finished Node. Farm is dragged,
 * Wheels and Jungle are tapped and Flying is answered with yes or no, each behind an opening
 * scene. What they share is the star picture, which PaintStar registers by name before a page can
 * ask for it, and the helpers that place things and exchange a waiting figure for a livelier one.
 * Within a page the order of the pieces matters, as later ones cover earlier ones.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 3: a little star has fallen into the hay. It sees the whole day, and flies home when it's dark.</summary>
public sealed partial class C3_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 3 test", "🏆");

    /// <summary>
    /// PaintStar registers the picture under this text and the pages look it up by the same text,
    /// so it has to be one constant.
    /// </summary>
    const string Star = "little star";

    /// <summary>
    /// A module initializer runs before other code of the module is used, so the name is known by
    /// the time a page is built. The shapes lie on each other in this order: body, eyes, glints,
    /// cheeks, mouth. Eyes and cheeks are mirrored at 62 and 112 from the middle, but both glints
    /// sit 8 to the right of and 14 above their eye, so the light comes from one side.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintStar() => Sprite.Paint(Star, 512, () => Group("", 0, 0, 500, 500,
        ShapeOf("star", 0, 0, 480, "#FFD23F"),
        Oval(-62, 16, 46, 62, "#3B2F5C"),
        Oval(62, 16, 46, 62, "#3B2F5C"),
        Oval(-54, 30, 16, 20, Color.White),
        Oval(70, 30, 16, 20, Color.White),
        Oval(-112, -34, 50, 32, "#FF9A7A"),
        Oval(112, -34, 50, 32, "#FF9A7A"),
        Stroke("M -36 34 Q 0 72 36 34", 13, "#3B2F5C")));

    /// <summary>
    /// The rounds are passed as methods, without being called here. In the second ending the star
    /// stands between "open pot" and "open pot front", so it drops behind the rim; listed after
    /// both, it would hang in front of the pot. Its fall starts at .1 and takes .6, so the bobbing
    /// begins at .7, at the very point where the fall ends, and the splash is heard just before.
    /// </summary>
    public Node V0() => Test(
            Farm,
            Wheels,
            Flying,
            Jungle,
            Park,
            Letters,
            Hiding,
            Feeding,
            Table,
            Sky)
        .Ends(
            ("pip happy", "Good night, little star!", View(Place.Hills, Mood.Night, 1.5f, -200, 60,
                Pic("soft light", 400, 130, 1200),
                Pic(Star, 400, 130, 500).Wobbles(9, .2f).Wobbles(9, 1.2f),
                Friend("fox", -230, Pose.Wave, 1.35f, -450),
                Friend("pip", -640, Pose.Wave, 1.4f, -470))),
            // It has sisters.
            ("bear surprised", "Oh! Who is in my soup?", View(Place.Kitchen, Mood.Night, 1.4f, 0, 60,
                Friend("bear", -430, Pose.Head, 1.4f, -480),
                Pic("scenery/open pot", 330, -180, 900),
                Pic(Star, 330, 700, 330).Turned(14).Moves(330, 70, .1f, .6f).Bobs(new Vector2(330, 70), 0, 70, .7f).Sounds("fx:splash", .6f),
                Pic("scenery/open pot front", 330, -180, 900))));

    // Each animal is glad about its place.
    static Node Farm()
    {
        // The part is kept in a variable because its star group is needed twice: as _relatedParent
        // and among the pieces of the scene. It has to be set before Brings is called, since the
        // list reads it there. The four stars stand at 0, -620, 230 and -230: the first in the
        // middle, the others at the x of the duck's, pig's and hen's places, each one step after
        // its animal in the list below.
        var part = new C3_L25_V1 { isRelated = true };
        // The star flies from one to the next.
        part._relatedParent = Group("star", 0, 0, 0, 0, new[] { 0, -620f, 230, -230 }.Select((x, i) => Later(Pic(Star, x, 350, 200).Wobbles(9, .2f))));
        // Four starting points go with the four Brings. A place is written down several times: the
        // barn's picture, its dark doorway, the box to drop on and the cheering horse all have x
        // 640. Whoever moves one has to move the others, and for the first three animals the star
        // above as well. The doorway follows the barn and the nest follows the hay, because each
        // lies on top of the one before.
        return part.Brings(Place.Meadow,
                [
                    Landscape(new(Place.Meadow, Mood.Evening), 1.3f, 0, 170),
                    Pic("scenery/barn", 640, 140, 680),
                    Box(640, -20, 238, 330, 8, "#5B2A2E", "#3A1B24"),
                    Pic("scenery/pond", -610, -30, 740),
                    Pic("mud", 210, -60, 560),
                    Pic("hay", -220, 40, 560),
                    Pic("🪹", -220, 115, 380),
                    part._relatedParent,
                ],
                320, SideBySide(4, 400).Select(x => new Vector2(x, -275)),
                new Bring("Put the duck on the lake.", "duck", "🦆", (-620, 60, 440, 380),
                    Friend("🦆", -620, Pose.Cheer, .85f, -50).Bobs(0, 50, .2f),
                    Pic("💦", -800, 60, 130).Comes(.3f)),
                new Bring("Put the pig in the mud.", "pig", "🐖", (230, 60, 440, 380),
                    Friend("🐖", 210, Pose.Cheer, .85f, -80).Sounds("fx:splash", .2f),
                    Pic("splash of mud", 210, 0, 460).Comes(.2f).Leaves(.9f)),
                new Bring("Put the hen in the nest.", "hen", "🐔", (-230, 80, 440, 400),
                    Friend("🐔", -220, Pose.Sit, .8f, 95),
                    Pic("🥚", -90, -30, 110).Comes(.5f).Sounds("fx:pop", .5f)),
                new Bring("Put the horse in the barn.", "horse", "🐎", (640, 80, 440, 420),
                    Friend("🐎", 640, Pose.Cheer, .58f, -180)))
            .Opens(
                ("pip surprised", "Oh! Who is in the hay?", Page(Place.Farm, Mood.Evening,
                    Pic("hay", 260, -170, 900),
                    Pic(Star, 260, 700, 380).Turned(12).Moves(260, -60, .1f, .6f).Bobs(new Vector2(260, -60), 0, 60, .7f, .2f).Sounds("fx:bounce", .6f),
                    Friend("pip", -480, Pose.Head, 1.4f, -430))),
                ("fox happy", "A little star! It wants to go home. First, let's help the animals.", Page(Place.Farm, Mood.Evening,
                    Friend("fox", -300, Pose.Hold, 1.5f, -470, Star),
                    Friend("🐖", 400, Pose.Wave, 1.3f, -400),
                    Friend("🦆", 780, Pose.Stand, .85f, -400))));
    }

    /// <summary>Somebody needs one of three things, and has it as soon as it is found.</summary>
    /// <param name="found">What is there then, where the thing was and where its friend stood.</param>
    static (string Line, string Answer, Node Page) Choice(string line, int question, Backdrop place, string who, Pose needs,
        Func<float, float, IEnumerable<IPiece?>> found, params IReadOnlyList<(string Name, Func<float, Node> Look)> things)
    {
        // Changes sides from question to question: 0 gives -1 (left), 1 gives 1 (right), 2 gives
        // -1 again. It counts on a question number that isn't negative, as -1 would give -3.
        var side = question % 2 * 2 - 1;
        var home = side * 640;
        // Kept in a variable, because the right thing's answer has to name this very node as the
        // one to be replaced.
        var friend = Friend(who, home, needs, 1.1f, -410);
        // On the left the friend has to be turned towards the things, which then lie to its right.
        if (side < 0) friend.FacingRight();
        // The first of the things is the right one by agreement, so there must be at least one.
        // The view grows with the question, from 1.2 for question 0 to 1.44 for question 3, and is
        // shifted by 150 against the friend's side.
        return (line, things[0].Name, View(place, 1.2f + question * .08f, side * -150, 60,
        [
            friend,
            .. Among(things[0], question, [.. things.Skip(1)]).Select((thing, i) =>
            {
                // Counts away from the friend in steps of 430. With the friend at 640, three
                // things stand at 195, -235 and -665; with the friend at -640 the signs are turned
                // round.
                var x = side * (195 - i * 430);
                // Tuples are compared by name and by delegate, so the right thing is recognised
                // wherever Among has put it. Only there is found called, with the x of the thing
                // and of the friend, and its pieces appear in place of the waiting friend. The
                // others get an empty list.
                return Spot(thing.Name, x, -120, 450, 580, thing.Look(x), thing == things[0] ? [new Instead { of = friend }, .. found(x, home)] : []);
            }),
        ]));
    }

    /// <summary>
    /// The picture waits for its x, because Choice knows the place only after the things have been
    /// arranged.
    /// </summary>
    static (string, Func<float, Node>) Thing(string name, Sprite picture, float size) => (name, x => Stands(picture, x, size));

    /// <summary>
    /// Puts the middle .42 of the size above the ground, so pictures of different sizes stand on
    /// one line. Size 500 on the usual ground gives -400 + 210 = -190.
    /// </summary>
    static Node Stands(Sprite picture, float x, float size, float ground = -400) => Pic(picture, x, ground + size * .42f, size);

    // The star makes itself useful on each of them.
    static Node Wheels()
    {
        // The height on which the wheels stand, and the size of a vehicle. Its middle is at -300 +
        // .4 * 560 = -76, for the waiting picture and for most of what replaces it, so that
        // nothing jumps when the answer is shown.
        const float wheels = -300, size = 560;
        // A grey strip with seven white dashes, a little above its middle: for Road(-310, 480)
        // they lie at about -272. It is spread into a page ahead of the vehicles, which would
        // otherwise be covered.
        static Node[] Road(float y, float height) => [Flat("road", 0, y, 1960, height, "#7C8597", 0), AsOne(SideBySide(7, 300).Select(x => Box(x, y + height * .08f, 160, 16, 8, Color.White)))];
        // They stand side by side.
        static (string, string, Node) Traffic(string line, string answer, Backdrop place, int right, Func<float, IEnumerable<IPiece?>> found, params Sprite[] vehicles) =>
            (line, answer, View(place, 1.4f, 200 - right * 200, 160,
            [
                .. Road(-310, 480),
                .. vehicles.Zip(SideBySide(3, 620)).Select((v, i) =>
                    Spot(i == right ? answer : v.First.Name, v.Second, wheels + size * .4f, size * .9f, size * .8f, Pic(v.First, v.Second, wheels + size * .4f, size), i == right ? found(v.Second) : [])),
            ]));
        // Passengers come first, so the wagons hide their lower halves. They have to be given the
        // wagons' x, -640 and -230. As one group the train can be shrunk or driven as a whole;
        // without passengers it is the one that waits.
        static Node Train(params IEnumerable<IPiece?> passengers) => AsOne([.. passengers,
            Pic("wagon", -640, 70, 430), Pic("wagon", -230, 70, 430), Pic("🚂", 230, 130, 530).Mirrored()]);
        // In Traffic, the number after the backdrop is the index of the right vehicle in the list
        // at the end, and that one's spot is named after the answer: 1 picks the fire engine from
        // taxi, fire engine, bike. Reordering the vehicles means changing the number too. It also
        // shifts the view, by 200, 0 or -200. The train waits at .58 of its size to leave room for
        // the bike and the taxi, and is replaced by a full-sized one with its own tunnel and
        // tracks.
        return new TestOneTapPart2().LooksOn(
                Traffic("It has two wheels, and no doors. What is it?", "bike", new(Place.Park), 0,
                    x => [AsOne(Friend("fox", x, Pose.RideABike, 1.1f, wheels), Pic(Star, x + 270, wheels + 420, 190)).Bobs(0, 40, .1f).Bobs(0, 40, .9f)], "🚲", "🚕", "🚒"),
                ("It's long, and it goes through a tunnel.", "train", View(Place.Mountains, Mood.Evening, 1.35f, 0, 185,
                [
                    Spot("bike", -650, -230, 420, 340, Pic("🚲", -650, -220, 430)),
                    Spot("taxi", 650, -230, 420, 340, Pic("🚕", 650, -220, 430)),
                    // There is more room for it when it drives.
                    Spot("train", 0, -230, 780, 340, Train().Sized(.58f).At(104, -273),
                        Pic("tunnel", 740, 180, 760), Stretched("scenery/tracks", 0, -110, 1960, 110), AsOne(Train(Friend("panda", -640, Pose.Wave, .62f, 20).Floating(), Friend("rabbit", -230, Pose.Wave, .62f, 20).Floating()), Pic(Star, 80, 225, 150).Wobbles(14, .3f).Wobbles(14, 1)).Moves(150, 0, .1f, 1.4f)),
                ])),
                Traffic("It's red, and it has a lot of water. What is it?", "fire engine", new(Place.Street, Mood.Evening), 1,
                    x => [Pic("Panda's fire engine", x, wheels + size * .4f, size),
                        Pic(Star, x - size * .23f, wheels + size * .93f, 150).Wobbles(20, .1f).Wobbles(20, .9f),
                        Pic("jet of water", x - size * .72f, wheels + size * .62f, size * .7f).Comes(.3f)],
                    "🚕", "🚒", "🚲"),
                Traffic("It's yellow. What is it?", "taxi", new(Place.Street, Mood.Rain), 2,
                    x => [AsOne(Pic("Bear's taxi", x, wheels + size * .4f, size), Pic(Star, x, wheels + size * .88f, 190)).Bobs(0, 30, .1f).Bobs(0, 30, .9f)], "🚲", "🚒", "🚕"),
                ("It isn't on the road. It's on the river!", "canoe", View(Place.Hills, Mood.Evening, 1.2f, 0, 190,
                [
                    .. Road(40, 220),
                    Stretched("scenery/sea", 0, -310, 1960, 500),
                    Spot("taxi", -620, 190, 440, 340, Stands("🚕", -620, 470, 0)),
                    Spot("helicopter", 480, 330, 420, 300, Pic("🚁", 480, 330, 420)),
                    Spot("canoe", 0, -230, 480, 300, Pic("canoe", 0, -230, 470).Floating(), AsOne(Friend("mouse", 0, Pose.Row, 1.7f, -360), Pic(Star, 300, -60, 200)).Bobs(0, 30, .1f).Bobs(0, 30, .9f)),
                ])))
            .Opens(("fox happy", "Beep, beep! What can you ride?", View(Place.Street, 1.5f, 200, 160,
                [
                    .. Road(-310, 480),
                    Friend("fox", -160, Pose.Drive, 1.3f, -400),
                    Pic(Star, 470, 170, 360).Wobbles(9, .3f).Wobbles(9, 1),
                ])));
    }

    // The star rides on all of them.
    static Node Flying()
    {
        // Animal and star become one group, so a single move carries both. The animal's x is fixed
        // at -230, and a second call with the same numbers and another pose makes a replacement
        // that stands exactly where the first one stood.
        static Node Carries(string who, float size, Pose pose, float y, float starX, float starY) =>
            AsOne(Friend(who, -230, pose, size, y).Floating(), Pic(Star, starX, starY, 230));
        // A method and not a shared node, because the elephant's page needs the water twice. The
        // second one comes after the falling elephant in the answer, so that he sinks behind it.
        static Node Water() => Stretched("scenery/sea", 0, -390, 1960, 420);
        // The second shoe is 150 to the right and 30 lower. With -720 the pair lies around the
        // crab's x of -650, so the same call serves for the shoes on the ground and on the crab.
        static Node Shoes(float x) => AsOne(Pic("👟", x, -300, 230), Pic("👟", x + 150, -330, 230));
        static Node Helicopter() => AsOne(Pic("🚁", -160, 0, 820), Pic(Star, -290, -10, 210));
        // Each of these nodes is used twice, on its page and in the Instead that replaces it.
        // Building it again inside Instead would name a different node from the one on the page.
        Node bee = Carries("🐝", 1.4f, Pose.Sit, -90, -20, 280), elephant = Carries("🐘", 1.4f, Pose.Stand, -160, -340, 330),
            fish = Carries("🐠", 1.7f, Pose.Stand, -300, -260, 290), frog = Carries("🐾🐸", 1.25f, Pose.Sit, -330, -230, 310), helicopter = Helicopter(), shoes = Shoes(-720);
        // Each entry holds the question, whether yes is right, the line that is said then and the
        // page with its answer in LeadsTo. The elephant walks from .1 for .35, falls from .45 for
        // .3 and so lands at .75, just when the drops come. His star is a piece of its own and
        // stays up at 330; inside Carries it would fall in with him. The frog's star is separate
        // for the same reason and flies off alone.
        return TestYesNo(
                ("Can it fly?", true, "Yes, a bee can fly.", View(Place.Garden, 1.5f, 200, 60,
                    Near("sunflowers", -230, -330, 900),
                    bee,
                    LeadsTo(new Instead { of = bee }, Carries("🐝", 1.4f, Pose.Cheer, -90, -20, 280).Moves(-330, 60, .1f, .6f).Moves(250, -60, .7f, .7f)))),
                // It has come to the end of the jetty.
                ("Can it fly?", false, "No, it can't. It's too heavy!", View(Place.River, 1.2f, 0, 120,
                    elephant,
                    Water(),
                    Plank(-430, -185, 1060, 60),
                    LeadsTo(new Instead { of = elephant }, Friend("🐘", -230, Pose.Cheer, 1.4f, -160).Floating().Moves(130, 60, .1f, .35f).Moves(240, -480, .45f, .3f).Sounds("fx:splash", .7f),
                        Pic(Star, -340, 330, 230).Moves(-560, 330, .1f, .5f), Pic("💦", -100, 20, 330).Comes(.75f), Water(), Plank(-430, -185, 1060, 60)))),
                ("Can it fly?", true, "Yes, a helicopter can fly.", View(Place.Mountains, Mood.Evening, 1.3f, -100, -60,
                    helicopter,
                    LeadsTo(new Instead { of = helicopter }, Helicopter().Moves(100, 130, .1f, 1), Friend("pip", -700, Pose.Cheer, 1.1f, -400).Comes(.4f)))),
                // Somebody else needs the shoes.
                ("Can it run?", false, "No, it can't. It can swim.", View(Place.UnderSea, 1.3f, -200, 60,
                    fish,
                    shoes,
                    LeadsTo(new Instead { of = fish }, new Instead { of = shoes }, Carries("🐠", 1.7f, Pose.Cheer, -300, -260, 290).Moves(200, 60, .1f, 1),
                        AsOne(Friend("🦀", -650, Pose.Cheer, .9f, -290), Shoes(-720)).Floating().Bobs(0, 60, .3f, .3f).Bobs(0, 60, 1, .3f)))),
                ("Can it jump?", true, "Yes, a frog can jump.", View(Place.River, Mood.Night, 1.4f, 200, 60,
                    frog,
                    LeadsTo(new Instead { of = frog }, Friend("🐾🐸", -230, Pose.Jump, 1.25f, -330).Sounds("fx:bounce", .6f), Pic(Star, -230, 310, 230).Moves(-680, 260, .1f, .5f).Wobbles(14, .7f)))))
            .Opens(("pip worried", "Our star wants to fly home. Who can fly?", View(Place.Hills, Mood.Evening, 1.4f, 100, 60,
                Friend("pip", -430, Pose.PointUp, 1.5f, -450),
                Pic(Star, 330, -150, 480).Bobs(0, 170, .2f, .4f).Bobs(0, 170, 1.2f, .4f))));
    }

    static Node Jungle()
    {
        // Here y is the ground under the animal, and the spot to tap reaches up from it: the
        // lion's is 400 high from -390, so its middle is at -190. Both figures share x, y and
        // size, and only the pose changes.
        static Node Lives(string name, string who, float x, float y, float size, float width, float height, Pose does, params IPiece[] with) =>
            Playing(name, x, y + height / 2, width, height, Friend(who, x, Pose.Stand, size, y), [Friend(who, x, does, size, y), .. with]);
        // Six landscapes belong to the six questions, so a further question needs a further mood.
        // The second word of each question has to be the name of one of the animals. Monkey and
        // parrot sit on boughs and not on the ground, so they skip Lives and give the middle of
        // their spot themselves. The parrot flies off at .1 for .7 and turns back at .9, after it
        // has arrived. In the opening the bush follows the lion, to hide part of him.
        return new TestOneTapPart().LooksFor(Place.Jungle,
                [
                    WithEachQuestion(new[] { Mood.Day, Mood.Rain, Mood.Evening, Mood.Day, Mood.Evening, Mood.Day }.Select(hour => Landscape(new(Place.Jungle, hour), 1.25f, 0, 70))),
                    Pic("scenery/pond", 160, -330, 640),
                    Pic("scenery/bough", -690, 330, 760).Mirrored(),
                    Pic("scenery/bough", 740, 270, 700),
                ],
                [
                    Lives("lion", "🐾🦁", -680, -390, .8f, 380, 400, Pose.Cheer, Pic(Star, -480, 0, 170).Moves(-450, 260, .2f, .3f).Trembles()),
                    Lives("giraffe", "🦒", -250, -370, 1.35f, 380, 700, Pose.Cheer, Pic(Star, -250, 440, 170).Moves(-60, -290, .4f, .5f)),
                    Lives("crocodile", "🐊", 170, -370, .95f, 430, 260, Pose.Cheer, Pic("🪥", 290, -170, 260).Moves(230, -150, .1f, .25f).Moves(300, -180, .4f, .25f).Moves(230, -150, .7f, .25f).Moves(290, -180, 1, .25f), Pic("🫧", 20, -60, 190).Comes(.3f)),
                    Lives("zebra", "🦓", 660, -380, 1.2f, 430, 470, Pose.Jump),
                    Playing("monkey", -700, 230, 330, 300, Friend("🐒", -700, Pose.Sit, .7f, 110).Floating(),
                        Friend("🐒", -700, Pose.Jump, .7f, 110).Moves(620, 120, .1f, .9f)),
                    Playing("parrot", 330, 230, 300, 300, Friend("🦜", 330, Pose.Sit, .75f, 100).Floating(),
                        Friend("🦜", 330, Pose.Cheer, .75f, 100).Floating().Moves(40, 200, .1f, .7f).Moves(330, 100, .9f, .7f)),
                ],
                ("Who roars?", "lion"),
                ("Who is very tall?", "giraffe"),
                ("Who is green, with lots of teeth?", "crocodile"),
                ("Who has black and white stripes?", "zebra"),
                ("Who can jump from tree to tree?", "monkey"),
                ("Who is red and can fly?", "parrot"))
            .Opens(("mouse scared", "Shh! We are in the jungle. Who is there?", Page(Place.Jungle,
                Friend("mouse", -330, Pose.Hush, 1.4f, -440),
                Pic(Star, 200, -230, 330).Trembles(),
                Friend("🐾🦁", 660, Pose.Sit, 1.1f, -330).Floating(),
                Pic("scenery/bush", 660, -330, 760))));
    }
}

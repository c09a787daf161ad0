/*
 * Builds a test lesson as the story of an egg: V0 strings seven parts together and adds two
 * closing scenes. Paint registers home-made pictures under the names in the constants, and the
 * scenes ask for them by those names. The part methods here make a tap-test object, give it
 * questions, answers and pictures, and put an opening scene before them. Names join question and
 * picture: a tapped node is right when it is called like the answer. What stands in LeadsTo plays
 * after a right answer, often instead of a node that waited until then, so that very node has to
 * be kept in a variable.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 9: there is an egg in Owl's nest, and it isn't hers. It gets feet, travels round the world, and hatches at Zarir's.</summary>
public sealed partial class C9_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 9 test", "🏆");

    public override string[] Hosts => ["owl", "zarir"];

    /// <summary>
    /// These names work twice: Paint registers a picture under them, and the scenes pass them
    /// wherever a Sprite is wanted. A name added here needs its own Sprite.Paint as well.
    /// </summary>
    const string
        Egg = "egg with stars", WalkingEgg = "egg with feet", CrackedEgg = "egg with cracks", LowerShell = "lower shell", UpperShell = "upper shell",
        Wheelchair = "woman in a wheelchair", Pram = "woman with a pushchair", Headphones = "woman with headphones", Sunglasses = "woman in sunglasses",
        OldTeddy = "teddy with a patch", FlatTree = "flat tree in yellow grass";

    /// <summary>
    /// The runtime calls this by itself, once, before other code of the module is used, so the
    /// names are known before a scene asks for them. For that it must stay static, without
    /// parameters and without a result. Only recipes are registered: the nodes are built when a
    /// lambda is called.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The outline in two pieces. "top" goes from the left edge (-215, 40) over the tip to the
        // right edge (215, 40), and "round" has no starting point of its own, so it must follow
        // something that ends at (215, 40). In these paths y grows downwards, but for Pic, Box and
        // Oval it grows upwards: the tip is at -290 here, while the feet below the egg are at
        // -225.
        const string
            round = "C 215 190 120 270 0 270 C -120 270 -215 190 -215 40",
            top = "M -215 40 C -215 -90 -130 -290 0 -290 C 130 -290 215 -90 215 40";
        // The whole egg and both halves get their colours here, so that they still look like one
        // egg when it is broken.
        Node Shell(string path) => Cut(path, 8, "#B9A2FF", "#8468E8");
        static Node Star(float x, float y, float size) => Pic("⭐", x, y, size);
        static Node Foot(float x) => AsOne(Box(x, -225, 44, 90, 20, "#FF9F4A"), Oval(x + 14, -268, 130, 54, "#FFB066", "#F08A30"));
        // A function and not a variable, because three pictures below use the egg and each call
        // gives them nodes of their own.
        Node Whole() => AsOne(Shell($"{top} {round} Z"), Gleam(new(400, 520), .8f, 18), Star(-75, 90, 120), Star(90, -20, 140), Star(-90, -130, 100), Star(60, 170, 80));

        Sprite.Paint(Egg, () => [Whole()]);
        // The feet come first, so the egg lies over them. Shrunk to .86 and lifted by 38, its
        // lowest point is at 38 - .86 × 270, about -194, instead of -270, which leaves room for
        // the feet at -268.
        Sprite.Paint(WalkingEgg, () => [Foot(-90), Foot(90), Whole().Sized(.86f).At(0, 38)]);
        Sprite.Paint(CrackedEgg, () => [Whole(), Stroke("M -205 10 L -140 60 L -70 -10 L 0 60 L 70 -20 L 130 40", 13, "#4B3A8C")]);
        // The jagged edge runs from left to right through the same seven points that UpperShell
        // takes from right to left, so the halves fit together. Whoever moves a point must move it
        // in both.
        Sprite.Paint(LowerShell, () => [Shell($"M -215 40 L -145 -30 L -75 40 L 0 -40 L 75 40 L 145 -30 L 215 40 {round} Z"), Star(-80, -130, 110), Star(90, -110, 120)]);
        Sprite.Paint(UpperShell, () => [Shell($"{top} L 145 -30 L 75 40 L 0 -40 L -75 40 L -145 -30 Z"), Star(-60, 110, 110), Star(80, 60, 100)]);
        Sprite.Paint(Wheelchair, () => [Pic("🦽", 20, -110, 400), Pic(Doing("👩🏻", Pose.Sit), -10, 40, 500)]);
        Woman(Pram, "👩🏽", Pic("pushchair", 170, -130, 330));
        Woman(Headphones, "👩🏿", Pic("🎧", -100, 110, 330));
        Woman(Sunglasses, "👵🏻", Pic("🕶️", -100, 70, 230));
        Sprite.Paint(OldTeddy, () => [Pic("🧸", 0, 0, 560), Pic("patch", -20, -110, 260), Pic("🩹", 120, 170, 170)]);

        Sprite.Paint(FlatTree, () => [Oval(0, -190, 520, 130, "#F6CB4E"), C9_L21.FlatTree(0, -190, 1)]);

        // The woman is made anew whenever the recipe runs, but "with" is made only once, when
        // Paint calls this. So the recipe puts in a copy, and two pictures don't have to share one
        // node.
        static void Woman(string name, string who, Node with) =>
            Sprite.Paint(name, () => [Pic(Doing(who, Pose.Stand), -100, 0, 560), with.Copy()]);
    }

    /// <summary>
    /// The parts are handed over as methods and aren't called here. Their order carries the story:
    /// the egg has no feet in WhoOrWhat and gets them in the opening of WhichOfTwo. In the last
    /// scene the first two of five eggs lie higher, at x 150 and 310, and come first in the list,
    /// so the other three at 70, 230 and 390 lie in front. They appear one by one, at .1, .3, .5,
    /// .7 and .9.
    /// </summary>
    public Node V0() => Test(
            WhoOrWhat,
            WhichOfTwo,
            OnTheMap,
            RightWord,
            Halves,
            Hatching,
            Baby)
        .Ends(
            ("zarir tired", "Good night, baby! You need a longer bed.", Page(Place.Bedroom, Mood.Night,
                Pic("scenery/wooden bed", 160, -210, 900),
                Friend("🦕", 160, Pose.Sleep, 1.45f, -270),
                Pic("💤", 560, 300, 220).Comes(.6f),
                Friend("zarir", -720, Pose.Stand, 1.1f, -420).Feels(Feeling.Tired))),
            ("owl surprised", "Oh no! Not again!", Page(Place.Forest,
                Nest(230, -60, 860),
                AsOne(new[] { -80, 80, -160, 0, 160 }.Select((x, i) => Pic(Egg, 230 + x, i < 2 ? 160 : 75, 230).Comes(.1f + .2f * i))),
                Friend("owl", -560, Pose.Head, 1.4f, -430))));

    /// <summary>On a bough that grows out of its tree.</summary>
    static Node Nest(float x, float y, float size) => AsOne(
        Flat("trunk", x + size * .5f, 0, size * .24f, 1200, "#7B4A38", 30),
        Near("bough", x + size * .35f, 430, 900),
        Pic("🪹", x, y, size).Floating());

    /// <summary>The egg stands there, too, and hops when an answer is right.</summary>
    static IPiece[] Hopping(Sprite egg, float x, float y = -210, float size = 330, params IEnumerable<IPiece?> with)
    {
        // The same node goes into the page and into Instead, which has to know whom it replaces.
        // The hopping egg has the same place and size, so nothing jumps at the change. Callers
        // must spread both pieces into their page, as one without the other leaves no egg or one
        // that doesn't hop.
        var waits = Pic(egg, x, y, size);
        return [waits, LeadsTo([new Instead { of = waits }, Pic(egg, x, y, size).Bobs(0, 80, .1f).Bobs(0, 80, .8f), .. with])];
    }

    /// <summary>
    /// In a question the second text is the name of the thing to be tapped, and the first text of
    /// Seen is the word on the sign. They may differ: "in a tree" is tapped, and the sign says
    /// "stuck".
    /// </summary>
    static Node WhoOrWhat()
    {
        // The picture is made twice, once to wait for the tap and once to be played, and "does"
        // changes only the second. Without "does" it is played as it is. The bat shows how times
        // must fit: its turn begins at .2 and lasts .5, so it leaves at .7, just when the sleeping
        // bat comes.
        static Node Thing(string name, Sprite picture, float x, float y = -90, float size = 520, Func<Node, Node>? does = null, params IEnumerable<IPiece?> with) =>
            Playing(name, x, y, size, size, Pic(picture, x, y, size), [(does ?? (thing => thing))(Pic(picture, x, y, size)), .. with]);
        // What the kitten sits in is drawn before it and "front" after it, so in the boat it sits
        // between two pictures. Both uses are wrong answers, so nothing is given to be played; the
        // right one, in the tree, is written out below.
        static Node Kitten(string name, string who, float x, float y, Node inside, Node? front = null) =>
            Playing(name, x, -60, 560, 600, AsOne(inside, Friend(who, x, Pose.Sit, .85f, y).Floating(), front));
        // C9_L25_V10 looks in the question for a child called "answer" and shows it when the right
        // picture was found, so this name must stay. The sign is the last piece and lies over the
        // others.
        static Node Seen(string answer, Backdrop place, params IEnumerable<IPiece?> with) =>
            Page(place, [.. with, Later("answer", Panel("sign", 0, 345, 640, 120, Color.White, new PopUp(), Text(answer, 84, 0, 0, 620, weight: 800)))]);

        // Its way leads up to the grass.
        static Node Burrow() => AsOne(Oval(60, -225, 560, 300, "#4E3322"), Stroke("M -110 240 Q -320 200 -340 60", 130, "#4E3322"));

        // This egg and the next three nodes are made before the pages, because a page needs them
        // twice: as a piece that is seen, and in Instead as the one to be replaced. Here nothing
        // takes its place in LeadsTo; the egg turns up again inside the raincoat at .4.
        var wet = Pic(Egg, -300, -210, 330);
        var below = Pic(Egg, -300, -210, 330);
        // In the burrow scene a second egg starts at this place with this size. From .1 to .6 it
        // rolls left to (-330, 70), then until 1.1 down the burrow's way to (-130, -250), while it
        // shrinks from 290 to about 160. If the start is changed here, the egg in LeadsTo must
        // change, too.
        var above = Pic(Egg, 60, 70, 290);
        // The wheelchair plays a copy that sets out from here and flies to the woman, while
        // LeadsTo takes this one away. So it looks like one hat.
        var hat = Pic("👒", -300, -60, 260);
        // The second text of a question must be exactly the name of a Playing, Thing or Kitten on
        // its page, or no tap can be right.
        return new C9_L25_V10().LooksOn(
                ("It has fur and wings, and it isn't a bird.", "bat", Seen("bat", new(Place.Forest, Mood.Evening),
                [
                    Flat("trunk", -330, 0, 110, 1200, "#7B4A38", 20),
                    Flat("branch", 0, 265, 760, 54, "#7B4A38", 26),
                    Thing("hen", "🐔", -680),
                    // It sleeps as bats do.
                    Thing("bat", "🦇", 60, 0, 560, bat => bat.Turns(180, .2f, .5f).Leaves(.7f), Friend("🦇", 60, Pose.Sleep, 1.2f, 245).Turned(180).Comes(.7f), Pic("💤", 380, 130, 190).Comes(.9f)),
                    Thing("owl", "🦉", 680),
                    .. Hopping(Egg, -300),
                ])),
                ("It opens a tail full of golden eyes.", "peacock", Seen("peacock", new(Place.Park),
                [
                    Thing("swan", "🦢", -650),
                    Thing("peacock", "🐾🦚", 650, -50, 560, bird => bird.Grows(1.15f, .1f, .5f), Pic("✨", 330, 190, 230).Comes(.4f)),
                    Thing("cockerel", "🐓", 110),
                    .. Hopping(Egg, -290),
                ])),
                ("It's under the ground, and Badger sleeps in it.", "burrow", Seen("burrow", new(Place.Forest),
                [
                    Landscape(Place.Forest, 1.3f, 0, 250),
                    Flat("earth", 0, -360, 1960, 560, "#A9744C", 0),
                    Flat("lawn", 0, -90, 1960, 60, "#8BD46A", 20),
                    Pic("scenery/bough", -700, 60, 900),
                    Playing("nest", -650, 190, 480, 400, Pic("🪺", -650, 190, 480)),
                    Playing("hive", 620, 130, 480, 440, Pic("beehive", 620, 160, 480)),
                    Playing("burrow", 60, -225, 560, 330, Burrow(),
                        Burrow(),
                        Friend("🦡", 130, Pose.Sleep, .8f, -330).Comes(.1f),
                        Pic("💤", 330, -120, 170).Comes(.5f)),
                    above,
                    // It rolls in beside him.
                    LeadsTo(new Instead { of = above }, Pic(Egg, 60, 70, 290).Moves(-330, 70, .1f, .5f).Moves(-130, -250, .6f, .5f).Turns(360, .1f, 1).Grows(.55f, .6f, .4f)),
                ])),
                ("Poor kitten! He's stuck in a tree.", "in a tree", Seen("stuck", new(Place.Meadow),
                [
                    Kitten("in a box", "black cat", 100, -150, Pic("open-box", 100, -190, 520)),
                    Playing("in a tree", -640, -60, 560, 600, AsOne(Pic("scenery/oak", -640, -35, 740), Friend("🐈", -640, Pose.Sit, .85f, -150).Floating()),
                        Pic("scenery/oak", -640, -35, 740),
                        // He looks down, and the egg comes below him.
                        Friend("🐈", -640, Pose.Sit, .85f, -150).Floating().Feels(Feeling.Scared)),
                    Kitten("in a boat", Dyed("🐈", "#A9B4C6"), 690, -150, Pic("scenery/rowing boat", 690, -230, 580), Pic("scenery/rowing boat front", 690, -230, 580)),
                    below,
                    LeadsTo(new Instead { of = below }, Pic(Egg, -300, -210, 330).Moves(-440, -210, .1f, .6f)),
                ])),
                ("It had a long neck, and it lived millions of years ago.", "dinosaur", Seen("dinosaur", new(Place.Museum),
                [
                    Thing("giraffe", "🦒", -660, -10, 680),
                    Thing("dinosaur", "🦕", 610, -20, 660, thing => thing.Wobbles(6, .1f).Wobbles(6, .8f)),
                    Thing("flamingo", "🦩", 70),
                    // Does it know somebody here?
                    .. Hopping(Egg, -300, with: Pic("❤️", -300, 60, 190).Comes(.2f)),
                ])),
                ("That isn't the egg's hat! It belongs to the woman in the wheelchair.", "wheelchair", Seen("wheelchair", new(Place.Street),
                [
                    Thing("pushchair", Pram, -670, -60, 560),
                    Thing("wheelchair", Wheelchair, 80, -60, 560, woman => woman, hat.Copy().Moves(80, 230, .1f, .5f)),
                    Thing("headphones", Headphones, 690, -60, 560),
                    Pic(Egg, -300, -220, 300),
                    hat,
                    LeadsTo(new Instead { of = hat }),
                ])),
                ("It's second-hand. Somebody loved it before you.", "old teddy", Seen("second-hand", new(Place.Market),
                [
                    Thing("new ball", "⚽", 80),
                    Thing("old teddy", OldTeddy, -670, -50, 560, teddy => teddy.Moves(-610, -60, .2f, .4f), Pic("❤️", -300, 60, 230).Comes(.7f)),
                    Thing("new doll", "🪆", 690),
                    .. Hopping(Egg, -300),
                ])),
                ("It's raining! Which coat keeps the egg dry?", "raincoat", Seen("raincoat", new(Place.Street, Mood.Rain),
                [
                    Thing("coat", "🧥", -670),
                    Thing("raincoat", "raincoat", 660, -60, 540, coat => coat.Grows(1.2f, .1f, .5f), Pic(Egg, 667, 85, 235).Comes(.4f)),
                    Thing("white coat", "🥼", 90),
                    wet,
                    LeadsTo(new Instead { of = wet }),
                ])))
            .Opens(
                ("owl surprised", "An egg! But it isn't mine. My eggs have no stars.", Page(Place.Forest,
                    Nest(290, -100, 740),
                    Pic(Egg, 290, 100, 420),
                    Friend("owl", -430, Pose.Head, 1.4f, -430))),
                ("zarir happy", "Listen! Somebody is knocking. Let's find the egg's family!", Page(Place.Forest,
                    Friend("zarir", -400, Pose.Listen, 1.4f, -430),
                    Pic(Egg, 330, -110, 600).Wobbles(9, .3f).Wobbles(9, 1.2f).Sounds("fx:knock", .3f).Sounds("fx:knock", 1.2f))));
    }

    static Node WhichOfTwo()
    {
        // The place for the tap is at least 420 wide, whatever the picture's size. It matters for
        // the horse: its picture is 400, so its place is 420 wide and 400 high.
        static Node One(string name, Sprite picture, float x, float y, float size, Func<Node, Node>? does = null, params IEnumerable<IPiece?> with) =>
            Playing(name, x, y, Math.Max(size, 420), size, Pic(picture, x, y, size), [(does ?? (thing => thing))(Pic(picture, x, y, size)), .. with]);
        // The price is the name of the offer, too, so "$2" in the question must be written just as
        // it is here. When it is played, the hat goes to (0, 20) and shrinks from 460 to 276,
        // which puts it on the head of the egg that stands in the middle; the tag stays behind.
        static Node Offer(string price, Sprite hat, float x)
        {
            // A function, because the waiting offer and the played one both need a tag of their
            // own.
            Node Tag() => PriceTag(price, x, -190, 190);
            return Playing(price, x, 20, 560, 620, AsOne(Pic(hat, x, 120, 460), Tag()), Pic(hat, x, 120, 460).Moves(0, 20, .1f, .5f).Grows(.6f, .1f, .5f), Tag());
        }
        // The cars stand in rows of three, at x 110, -280 and -670, the first row at y -90 and the
        // second at -350. Two cars fill only part of the first row. There is room for six: a
        // seventh would lie on the fourth.
        static Node Road(string name, float x, int cars) => Pictured(name, View(Place.Street, 1.2f, 0, 40,
            // They wait at the zebra crossing.
            AsOne(SideBySide(4, 90).Select(at => Box(at + 420, -400, 54, 300, 6, Color.White).Turned(12))),
            AsOne(Enumerable.Range(0, cars).Select(i => Pic(i % 2 == 0 ? "🚗" : "🚕", 110 - i % 3 * 390, i < 3 ? -90 : -350, 400))),
            LeadsTo(Pic(WalkingEgg, 430, -170, 520).Bobs(0, 90, .1f).Bobs(0, 90, .8f))), x, 30, 900, 680);

        // One sentence for each question below, in the same order: the third, about the crocodile,
        // belongs to "Which is more dangerous?". Whoever adds or moves a question must do the same
        // here. The clips are made from this list, so text and voice keep together.
        string[] then = ["The giraffe is taller.", "This one is cheaper.", "The crocodile is more dangerous.", "The snail is slower.", "There are fewer cars here."];
        var part = new TestOneTapPart3 { contentList2 = then, clipList2 = Spoken(then) };
        var group = part.LooksOn(
            ("Which is taller?", "giraffe", View(Place.Zoo, 1.4f, 380, 40,
                One("giraffe", "🦒", -360, 10, 850, giraffe => giraffe,
                    // Its neck is a slide.
                    Pic(WalkingEgg, -170, 330, 300).Moves(-220, 30, .2f, .5f).Moves(60, -220, .7f, .4f)),
                One("horse", "🐎", 560, -170, 400))),
            ("The egg wants a hat. Which costs less?", "$2", Page(Place.Shop,
                Pic(WalkingEgg, 0, -170, 400),
                Offer("$5", "🎩", 560),
                Offer("$2", "👒", -560))),
            ("Which is more dangerous?", "crocodile", Page(Place.River,
            [
                One("duck", "🦆", -520, -110, 440),
                One("crocodile", "🐊", 460, -80, 640, crocodile => crocodile.Moves(330, -80, .2f, .3f)),
                .. Hopping(WalkingEgg, -60, -210, 330, Pic("💦", 130, 60, 200).Comes(.3f)),
            ])),
            ("The egg wants a ride. Who is slower?", "snail", Page(Place.Meadow,
                One("hare", "🐇", 470, -50, 640),
                One("snail", "🐌", -470, -110, 460, snail => snail.Moves(-510, -110, .1f, 2), Group("rider", -370, 128, 0, 0, Pic(WalkingEgg, 0, 35, 300), Pic("bike-helmet", 0, 160, 210)).Moves(-410, 128, .1f, 2)))),
            ("Let's cross the road! Where are there fewer cars?", "two cars", Page(Place.Park,
                Road("twelve cars", -470, 6),
                Road("two cars", 470, 2))));
        // The delays belong to the part and not to what LooksOn gives back, and so both are kept
        // in variables. Both get .8; the map below takes 2.
        part.tapDelay = part.correctDelay = .8f;
        return group.Opens(("zarir surprised", "Look! The egg has got feet! Wait for us!", Page(Place.Meadow,
            Friend("zarir", -560, Pose.Run, 1.35f, -430).FacingRight(),
            Pic(WalkingEgg, 60, -150, 560).Moves(480, -150, .2f, 1.4f).Wobbles(8, .2f).Wobbles(8, 1))));
    }

    // Whoever lives there comes out, and the egg has a look.
    static Node OnTheMap()
    {
        (string Line, string Answer, Sprite Lives)[] asked =
        [
            ("Where do kangaroos live?", "Australia", "🦘"),
            ("Where do lions sleep in the shade?", "Africa", "🐾🦁"),
            ("Panda's bamboo grows here.", "Asia", "🐼"),
            ("It's the coldest one, and penguins like it.", "Antarctica", "🐧"),
        ];
        // Answers and lines come from one table, so they can't get out of step. An answer must be
        // the name of a land on the map, since the lands themselves are tapped.
        var part = new TestOneTapPart2 { _Answers = [.. asked.Select(a => a.Answer)], tapDelay = 2, correctDelay = 2 };
        // The plane goes there, and what stands in each land can be seen from it.
        (string Land, Sprite Seen, float Size)[] sights = [("North America", "🗽", 190), ("South America", "🦙", 190), ("Europe", "🏰", 150), ("Africa", FlatTree, 190), ("Asia", "🏯", 220), ("Australia", "🪃", 150), ("Antarctica", "🧊", 130)];
        // Places and sizes of the travellers are shares of the plane's size, so they stay in their
        // seats when it is made bigger or smaller. With 340 the egg is 102 big and Zarir's scale
        // is .17. The plane comes last and covers their lower parts.
        Node Plane(float x, float y, float size) => AsOne(Pic(WalkingEgg, x - size * .08f, y + size * .1f, size * .3f),
            Friend("zarir", x + size * .15f, Pose.Wave, size / 2000, y - size * .03f).Floating().FacingRight(), Pic("scenery/plane", x, y, size));
        var map = WorldMap(0, 50, 1800);
        var plane = Plane(-690, -290, 340).Bobs(0, 30, .2f, .8f).Bobs(0, 30, 1.8f, .8f);
        // The loop walks over a copy of the list, so it doesn't matter to it what the changes to
        // the lands do to the map.
        foreach (var land in map.Children.ToArray())
        {
            // Nobody asks for Europe, for example, so FirstOrDefault gives an empty tuple and
            // "lives" is null. Such a land gets a star below.
            var lives = asked.FirstOrDefault(a => a.Answer == land.Name).Lives;
            if (land.Name == "Antarctica") land.Position += new Vector2(0, 90);
            // A land that isn't in the table gives an empty tuple with size 0, and the pattern
            // leaves it out. So a sight needs a size above 0 to be seen.
            if (sights.FirstOrDefault(s => s.Land == land.Name) is { Size: > 0 } sight) land.Add(Pic(sight.Seen, 0, 0, sight.Size));
            // Both signs are put on every land beforehand, as any land can be tapped. The penguin
            // sits 60 higher than the animals elsewhere.
            land.With(Later("right", AsOne(new Sparkling(), Pic(lives ?? "⭐", 0, land.Name == "Antarctica" ? 60 : 0, 340, new PopUp()))), WrongSign(100));
            // The south pole is a thin line on such maps.
            if (land.Name == "Antarctica") land.Add(Group("", 0, 0, land.Width, 130, new Shape { Color = Color.Clear }, Ice(land.Width / 2)), 0);
            // The tapped land is handed to the part, which is why the part has to exist before
            // this loop.
            land.Calls(part.OnCardClick);
        }
        // Across, the points are shares of half the land's width, so the ice reaches from edge to
        // edge however wide the land is: with 600 it goes from -300 to 300. Its height doesn't
        // grow with it.
        static Node Ice(float half) => AsOne(
            Cut($"M {-half} 30 Q {-half * .8f} -70 {-half * .55f} -30 Q {-half * .3f} -95 0 -45 Q {half * .25f} -90 {half * .5f} -35 Q {half * .8f} -70 {half} 30 Q {half * .4f} 85 0 60 Q {-half * .5f} 90 {-half} 30 Z", 20, Color.White, "#CFE9FA"),
            AsOne(new[] { -.62f, -.3f, .38f, .68f }.Select(at => Pic("🏔️", half * at, 30, 150))));
        // One map and one plane serve all four questions, unlike the parts above, where each
        // question brings its own page. The plane is named after the map and so flies over it.
        return On(Place.Classroom, Asked(part, [.. asked.Select(a => a.Line)], map, plane))
            .Opens(("owl happy", "Its family isn't here. Let's fly round the world!", View(Place.Mountains, 1.7f, 0, -340,
                Group("flight", 0, 0, 0, 0,
                    Friend("zarir", 200, Pose.Wave, .65f, -65).Floating().FacingRight(),
                    Pic(WalkingEgg, -110, 120, 330),
                    Pic("scenery/plane", 0, -20, 1350)).Bobs(0, 40, .2f, .6f).Bobs(0, 40, 1.4f, .6f),
                Near("cloud", -600, -360, 760),
                Near("long cloud", 560, -420, 800))));
    }
}

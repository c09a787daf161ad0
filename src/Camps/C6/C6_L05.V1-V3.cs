/*
 * Tells two stories, in V1 and V3, and builds a wall of photos in V2, all about shoes. Each method
 * is one large expression that nests pictures inside a call to Story, PhotoWall or TalkInPictures
 * and returns the node. Small helpers above them keep the size and ground height of the figures
 * and put shoes, boxes or straps where the feet are. Some of these, such as Bear, Rabbit, Stone,
 * InSandals and FeetFirst, also serve V4 to V8, so a changed number there moves pictures in those
 * too.
 */
namespace Kestova.Camps;

// Shoes for the largest feet in town, and for the most feet in the sea.
public sealed partial class C6_L05
{
    /// <summary>
    /// Size comes before height here, and both are floats, so exchanged arguments still compile.
    /// V1, V2 and V8 rely on the defaults.
    /// </summary>
    static Node Bear(float x, Pose pose, float size = 1.1f, float y = -440) => Friend("bear", x, pose, size, y);

    /// <summary>
    /// The height is fixed at -430. Pictures in V7 and V8 stand Rabbit on the same ground.
    /// </summary>
    static Node Rabbit(float x, Pose pose, float size = 1.1f) => Friend("rabbit", x, pose, size, -430);

    /// <summary>
    /// For the seller with empty hands. There is no argument for something to hold, so the picture
    /// with the ruler calls Friend itself.
    /// </summary>
    static Node Sells(float x, Pose pose, float size = 1, float y = -430) => Friend(Seller, x, pose, size, y);

    // Cardboard fits everybody.
    static Node InBoxes(string who, float x, Pose pose = Pose.Stand, float size = 1, float y = -430)
    {
        // Takes in how large this figure is by nature as well as the size asked for, so the boxes
        // fit Mouse as well as Bear.
        var wide = Role.Of(who).Size * size;
        // The boxes come after the figure and so hide its feet. At a width of 1 their middles lie
        // 132 apart and each measures 170, so they overlap by 38. Everything is placed from the
        // group's origin, so the figure and its boxes move as one. The lift of 18 is not scaled.
        return Group($"{who} in boxes", x, y, 0, 0,
            Friend(who, 0, pose, size, 18),
            Pic("📦", -66 * wide, 60 * wide, 170 * wide),
            Pic("📦", 66 * wide, 60 * wide, 170 * wide));
    }

    /// <summary>
    /// Stacks a triangle with one shoe fewer in each row: six rows take 6 + 5 + 4 + 3 + 2 + 1 = 21
    /// shoes. Zero rows give an empty pile, and a negative number throws in Range.
    /// </summary>
    static Node Pile(float x, int rows, float size)
    {
        // Six kinds, and the remainder below goes by the length of this array, so kinds may be
        // added or taken out freely as long as one is left.
        Sprite[] shoes = [Trainers, "👞", "🥾", "👢", Sandals, "👠"];
        // Each row starts two kinds further on, so a shoe never matches the one at its own or the
        // next place in the row below: row 0 starts with trainers, row 1 with the third kind. At
        // size 230 the lowest row is at -430 + 96.6 = -333.4, and each further one is 138 higher.
        return AsOne(Enumerable.Range(0, rows).SelectMany(row => SideBySide(rows - row, size * .76f)
            .Select((at, i) => Pic(shoes[(row * 2 + i) % shoes.Length], x + at, -430 + size * (.42f + row * .6f), size))));
    }

    /// <summary>
    /// Each inner list holds one or more lines of speaker, words and picture; the second has two,
    /// the others one. Within a picture the order is from back to front: the mirror first, then the
    /// small Bear who is his reflection, then the large one. Both wear boxes and dance, so a change
    /// to one is needed in the other.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("bear", "Ouch! I need new shoes.", View(Place.Street, 1.5f, 200, 40, Bear(-330, Pose.SitOnTheGround, 1.45f).Wears(Clothes.Barefoot).Feels(Feeling.Sad), Pic("old-boot", 380, -190, 640)))],
        [(Seller, "Good morning! What size are you?", View(Place.Shop, 1.6f, -200, Friend(Seller, 0, Pose.Hold, 1.35f, -430, "📏").Feels(Feeling.Happy))),
            ("bear", "Size? I'm a bear.", View(Place.Shop, 1.7f, 300, 40, Bear(0, Pose.SitOnTheGround, 1.6f, -330).Wears(Clothes.Barefoot)))],
        [(Seller, "My ruler is too short!", View(Place.Shop, 1.7f, 0, 40, Bear(-200, Pose.SitOnTheGround, 1.7f).Wears(Clothes.Barefoot), Pic("📏", -60, -330, 190), Sells(640, Pose.Mouth, 1.05f).Feels(Feeling.Surprised)))],
        [("bear", "These shoes are too small.", View(Place.Shop, 1.5f, -300, Bear(260, Pose.Pull, 1.4f).AtIt().Wears(Clothes.Barefoot).Feels(Feeling.Effort), Pic(Trainers, -330, -240, 420).Floating().Turns(9, .3f, .3f).Turns(-9, .8f, .3f).Turns(0, 1.3f, .3f)))],
        [("bear", "And those sandals? Can I try them on?", View(Place.Street, 1.5f, -300, 40,
            Box(300, 40, 1060, 760, 30, "#E8695C", "#C94F44"), Box(300, 40, 960, 660, 20, "#E5F6FF", "#BFE3F7"), Plank(300, -200, 900, 40, "#C98E5C"), Pic(Sandals, 300, 30, 500), Bear(-560, Pose.Point, 1.2f).FacingRight().Feels(Feeling.Happy)))],
        [(Seller, "Careful!",
            View(Place.Shop, 1.5f, 200, Pic("💥", -200, -40, 1150).Comes(.2f), Bear(-200, Pose.Jump, 1.25f).Wears(Clothes.Barefoot).Feels(Feeling.Surprised),
                AsOne(new[] { (-470f, -200f, 40f), (60, -230, -30), (-560, -330, -15), (150, -340, 20) }.Select(strap => Box(strap.Item1, strap.Item2, 170, 44, 16, "#B97240", "#8A5330").Turned(strap.Item3))),
                Buckle(-760, 330), Buckle(-60, 420), Buckle(330, 330), Buckle(-760, -60), Sells(640, Pose.Head).Feels(Feeling.Scared)))],
        [("rabbit", "Bear! Those are my slippers!", View(Place.Shop, 1.6f, -200, Bear(-360, Pose.Stand, 1.3f).Wears(Clothes.Slippers).Feels(Feeling.Shy), Rabbit(440, Pose.Shout, 1.3f).Feels(Feeling.Angry)))],
        [(Seller, "That's it, Bear. I don't have any more shoes.", View(Place.Shop, Mood.Day, 1.4f, Pile(-60, 6, 230), Sells(720, Pose.SitOnTheGround).Feels(Feeling.Tired), Bear(-780, Pose.Stand, .95f).Feels(Feeling.Sad)))],
        [("bear", "My feet are too big for this town.", View(Place.Street, Mood.Evening, 1.2f, 0, 40, Bear(-60, Pose.SitOnTheGround, 1.75f).Wears(Clothes.Barefoot).Feels(Feeling.Cries)))],
        [("mouse", "Put them in there.", View(Place.Street, Mood.Evening, 1.6f, 300, 40, Bear(-560, Pose.SitOnTheGround, 1.2f).Wears(Clothes.Barefoot).Feels(Feeling.Surprised),
            Pic("📦", 200, -210, 420).Floating().Moves(60, -210, .2f, 1.5f), Pic("📦", 560, -210, 420).Floating().Moves(420, -210, .2f, 1.5f), Friend("mouse", 880, Pose.Push, .95f, -430).AtIt().Moves(700, -430, .2f, 1.5f)))],
        [("bear", "Not too big, not too small! I love them!", View(Place.Shop, 1.4f, 200, Pic("🪞", -560, -10, 860).Floating(), InBoxes("bear", -560, Pose.Dance, .72f, -230), InBoxes("bear", 60, Pose.Dance, 1.25f, -440), Friend("mouse", 600, Pose.Clap, 1, -430)))],
        [(Seller, "Boxes! New boxes in all sizes!",
            View(Place.Street, 1.3f, 0, 40, Sells(-800, Pose.Shout, .95f), InBoxes("bear", -460, Pose.Wave), InBoxes("fox", -130, Pose.Cheer),
                InBoxes("panda", 200, Pose.Wave), InBoxes("pip", 520, Pose.Cheer), InBoxes("mouse", 800, Pose.Wave)))]);

    /// <summary>
    /// Every buckle starts at (-200, -310), under the Bear who jumps at x -200, and flies from
    /// there to the point it is given. If he moves, this start must move with him. The clear shape
    /// with a border makes the ring, and the box is its pin.
    /// </summary>
    static Node Buckle(float x, float y) => Group("buckle", -200, -310, 90, 90,
        new Shape { Color = Color.Clear, Radius = 20, Border = 18, BorderColor = "#C9D2E3" }, Box(14, 0, 84, 16, 8, "#EEF2FA", "#AEB9CE")).Appears(.2f).Moves(x, y, .2f, .8f).Turns(300, .2f, .8f);

    // Whoever sits there stretches two large feet towards us.
    static Node FeetFirst(Node who, Color trousers, params IEnumerable<IPiece?> shoes) => AsOne(who,
        Group("feet", who.Position.X, -125, 0, 0,
            AsOne(new[] { -1, 1 }.Select(side => Stroke($"M {side * 58} -160 L {side * 104} -70", 120, trousers, trousers.Darker(.2f)))), AsOne(shoes)).Sized(1.18f));

    /// <summary>
    /// Height and size suit a Bear who sits at -170. Give it the same x as InSandals and put it
    /// first, or he will sit beside his stone or behind it.
    /// </summary>
    static Node Stone(float x) => Pic("🪨", x, -190, 760);

    /// <summary>
    /// FeetFirst reads the x of the figure to place the feet, so Friend needs its x before it is
    /// handed over. The four toes on each side run outwards from 66 to 165, while their width
    /// shrinks from 48 to 36 and they sit a little higher each time. Each starts to bob .15 after
    /// its inner neighbour, and all do it twice, so a wave runs through them.
    /// </summary>
    static Node InSandals(float x, Feeling feels = Feeling.Happy) => FeetFirst(Friend("bear", x, Pose.Sit, 1, -170).Wears(Clothes.Barefoot).Feels(feels), "#4A6A9C",
        Pic("feet in sandals", 0, 0, 430),
        AsOne(new[] { -1, 1 }.SelectMany(side => Enumerable.Range(0, 4).Select(toe =>
            Oval(side * (66 + toe * 33), -152 + toe * 9, 48 - toe * 4, 62 - toe * 5, "#A8715B", "#74473A").Bobs(0, 18, .2f + toe * .15f).Bobs(0, 18, 1 + toe * .15f)))));

    // Soles and straps on bare feet.
    static Node OpenShoes(float x, Pose pose, float size)
    {
        // Here the straps are drawn for a width of 1 and the whole group is scaled by this number,
        // where InBoxes multiplies each measure by itself.
        var wide = Role.Of("bear").Size * size;
        // Figure and straps are two nodes with the same x and the same -390, and these must change
        // together. FacingRight turns only the figure, so the uneven feet at -54 and 68 hold for a
        // Bear who looks to the right. The soles reach from -109 to 9 and from 13 to 131, which
        // leaves a gap of 4 between them.
        return AsOne(Friend("bear", x, pose, size, -390).Wears(Clothes.Barefoot).Feels(Feeling.Happy).FacingRight(), Group("straps", x, -390, 0, 0,
            AsOne(new[] { -54, 68 }.Select(foot => AsOne(
                Box(foot + 4, 1, 118, 15, 7, "#F0B465", "#C98A45"), Box(foot - 20, 25, 19, 46, 8, "#F0B465", "#D9984F").Turned(-8), Box(foot + 14, 23, 19, 42, 8, "#F0B465", "#D9984F").Turned(-8))))).Sized(wide));
    }

    /// <summary>
    /// Five tuples, each with a photo, a sentence and the picture that goes with the sentence, and
    /// then two plain views without words. The photo and its second picture share place and zoom
    /// except for the first, which goes from the school yard to the street. In front of the mirror
    /// both Bears need the same shoe colour, or the reflection won't match.
    /// </summary>
    public Node V2() => PhotoWall("jun", Place.SchoolYard, Words,
        (View(Place.SchoolYard, 1.5f, 200, Rabbit(-700, Pose.Run, 1.4f).Dressed(shoes: "#8C7FD6").FacingRight().Moves(-260, -430, .1f, 1), Pic(Trainers, 220, -260, 420)),
            "They're so fast that Rabbit can't stop!", View(Place.Street, 1.5f, 200,
                Rabbit(-360, Pose.Run, 1.4f).Dressed(shoes: "#8C7FD6").FacingRight().Feels(Feeling.Scared).Moves(260, -430, .2f, 1.8f), Pic("💨", -640, -200, 360).Mirrored())),
        (View(Place.Beach, Mood.Day, 1.5f, Stone(0), InSandals(0)),
            "Ouch! The crab likes Bear's toes, too.", View(Place.Beach, Mood.Day, 1.5f,
                Stone(-160), InSandals(-160, Feeling.Scared), Pic("🦀", 400, -210, 420).Moves(180, -210, .2f, .6f))),
        (View(Place.LivingRoom, Mood.Evening, 1.5f, -200, Pic("armchair", 0, 0, 860).Floating(), FeetFirst(Friend("grandpa", 0, Pose.Sit, 1, -170).Feels(Feeling.Content), "#5B463C", Pic(Slippers, 0, 0, 400).Floating())),
            "Look! The dog is wearing Grandpa's slippers!", View(Place.LivingRoom, Mood.Evening, 1.5f, -200,
                Friend("grandpa", -460, Pose.Shrug, 1.2f, -440).Wears(Clothes.Barefoot), Friend("🐕", 330, Pose.Sit, 1.3f, -230), Pic(Slippers, 330, -190, 380))),
        (View(Place.Shop, 1.5f, 200, Bear(-320, Pose.SitOnTheGround, 1.3f).Wears(Clothes.Barefoot).Feels(Feeling.Sad), Pic(Size, 260, -262, 520)),
            "Size fifty! Now it's a bed for Mouse.", View(Place.Shop, 1.5f, 200,
                Friend("mouse", 60, Pose.Sleep, 1.1f, -30).Meant(), Pic(Trainers, 0, -160, 900), Pic("💤", 430, 330, 230).Comes(.4f))),
        (View(Place.Shop, 1.5f, -300, Pic("🪞", 330, 0, 900).Floating(), Bear(330, Pose.Wave, .85f, -250).Dressed(shoes: "#8C7FD6"), Bear(-400, Pose.Wave, 1.25f).Dressed(shoes: "#8C7FD6").FacingRight()),
            "Oh! These are skates. Hold on, Bear!", View(Place.Shop, 1.5f, -300,
                Bear(-260, Pose.Skate, 1.3f).FacingRight().Feels(Feeling.Scared).Moves(260, -440, .3f, 1.8f))),
        // That comes later.
        View(Place.Shop, 1.5f, -300, Bear(-400, Pose.Hold, 1.25f).Dressed(shoes: "#8C7FD6").FacingRight(), Pic("💵", -250, -120, 230), Till("$30", 330, -200, 480)),
        View(Place.Street, 1.5f, -300, Friend("bear", -400, Pose.Carry, 1.25f, -440, "📦").Dressed(shoes: "#8C7FD6").FacingRight(), Pic("🏠", 380, -60, 620)));

    // An octopus buys trainers from a crab.
    public Node V3()
    {
        // Height comes before size here, the other way round than in Bear and Sells. Both are
        // floats, so a call copied from there compiles and draws a giant or nothing much.
        static Node Octopus(float x, float y, float size, Pose pose = Pose.Stand) => Friend("🐙", x, pose, size, y);
        // Keeps the same order of arguments as Octopus, so the two can be placed alike.
        static Node Crab(float x, float y, float size, Pose pose = Pose.Stand) => Friend("🦀", x, pose, size, y);
        // The crab's shop has a shelf, and shoes grow on its corals.
        static Node Sea(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.UnderSea, zoom, x, 40,
        [
            Plank(130, 285, 1500, 34, "#D98E73"), .. new Sprite[] { "👞", "👢", Sandals, "🥾", "👠", Slippers, Trainers }.Select((shoe, i) => Pic(shoe, -500 + i * 215, 378, 170)),
            Pic("🪸", -840, -260, 420), Pic("👢", -850, -20, 190), Pic("🪸", 880, -260, 360), Pic("👞", 880, -50, 170), .. with,
        ]);
        // It sways, since the crab has only just put the eighth one on top.
        static IEnumerable<Node> Tower() => Enumerable.Range(0, 8).Select(i => i % 2 == 0 ? Shoe(i) : Shoe(i).Mirrored());
        // The shoes stand 104 apart from 60 up to 788 and step between -24, 0 and 24, so the tower
        // is crooked. Shoe i gets i × .13 for its coming, at most .91 for the eighth, which is
        // less than the 1.2 at which the tower first turns.
        static Node Shoe(int i) => Pic(Trainers, i % 3 * 24 - 24, 60 + i * 104, 260).Comes(i * .13f);
        // Four feet to the left, and four to the right.
        static Node OnArms(float x, float y, float size, int shoes = 8) => AsOne(new[] { (-1, 2.5f, 1.35f), (1, 2.5f, 1.35f), (-1, 1.75f, .7f), (1, 1.75f, .7f), (-1, 1.05f, .28f), (1, 1.05f, .28f), (-1, .36f, .1f), (1, .36f, .1f) }.Take(shoes)
            .Select(arm => arm.Item1 < 0 ? Pic(Trainers, x - arm.Item2 * size, y + arm.Item3 * size, size) : Pic(Trainers, x + arm.Item2 * size, y + arm.Item3 * size, size).Mirrored()));
        // Begins with a picture without words, then eight lines with a speaker. The emoji is both
        // the speaker and the key for Speaks at the end, so they must be the same. The tower uses
        // View and not Sea, since it would cross the shelf at 285. OnArms lists its arms left and
        // right in turn, outermost first, so 4 puts shoes on the two outer pairs only, and an odd
        // number would leave one side with a shoe more.
        return TalkInPictures(
            Sea(1.4f, 0, Octopus(-360, -430, 1.7f, Pose.Cheer), Crab(470, -430, 1.3f, Pose.Cheer)),
            ("🐙", "Hello! I'd like some new trainers, please.", Sea(1.6f, 200, Octopus(-160, -430, 2.2f, Pose.Wave))),
            ("🦀", "Here are two. They're very fast!", Sea(1.9f, -200, Crab(-330, -430, 1.9f, Pose.Wave), Pic(Trainers, 230, -60, 420), Pic(Trainers, 560, -60, 420), Pic("💨", 780, 200, 260))),
            ("🐙", "Two? I need eight!", Sea(1.8f, 300, Octopus(-160, -430, 2.1f, Pose.Cheer), Text("8", 460, 600, 80, 500, color: Color.White, weight: 800))),
            ("🦀", "Six … seven … eight. Phew!", View(Place.UnderSea, 1.7f, 0, 40,
                Octopus(520, -430, 1.6f, Pose.Wave), Crab(-540, -430, 1.5f, Pose.Hold), Group("tower", -30, -430, 0, 0, Tower()).Turns(4, 1.2f, .4f).Turns(-4, 1.6f, .5f).Turns(3, 2.1f, .5f))),
            ("🐙", "Thank you! Can I try them on now?", Sea(2.2f, -200, Octopus(0, -460, 2.4f, Pose.Wave))),
            ("🦀", "Of course. Take your time.", View(Place.UnderSea, Mood.Night, 1.5f, 200, 40, Crab(520, -430, 1.2f, Pose.Sleep), Pic("💤", 640, 60, 200), Octopus(-330, -360, 1.5f), OnArms(-330, -370, 140, 4))),
            ("🐙", "They're lovely, but I can't swim!",
                Sea(1.6f, -100, Octopus(0, -330, 2).Bobs(0, 60, .3f).Bobs(0, 60, 1.2f), OnArms(0, -340, 185), Pic("🫧", -560, 60, 260).Moves(-560, 330, .2f, 2),
                    Pic("🫧", 600, 0, 230).Moves(600, 330, .6f, 2))),
            ("🐙", "Hmm. Do you have gloves, too?", Sea(1.5f, 300, Octopus(-400, -330, 1.5f, Pose.Wave), OnArms(-400, -340, 140), Crab(460, -430, 1.4f).Turns(180, .8f, .4f).Moves(460, -160, .8f, .4f))))
            .Speaks("🐙", with: "rabbit").Speaks("🦀", with: "zarir");
    }
}

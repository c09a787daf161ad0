/*
 * Builds two picture scenes for C6_L06 from literal positions: V1 tells a story page by page, and
 * V2 hangs up a wall of pictures, most of them in pairs joined by a sentence. Both put friends and
 * things into a View of some place and hand the finished nodes to Story or PhotoWall. Static
 * helpers keep repeated things in proportion, so that a shop's sign or a cool box still fits when
 * its size changes. The last helpers lay out pages that share the screen with words, either below
 * the picture or on a board beside it. A larger y is higher up throughout.
 */
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

// It's the hottest day of the year, and there is no ice cream.
public sealed partial class C6_L06
{
    /// <summary>
    /// Height and size are fixed, and only the side is chosen. V1 passes 620 on its first page,
    /// where Panda stands on the left, and takes the default at the market.
    /// </summary>
    static Node Sun(float x = -620) => Pic("☀️", x, 300, 420);

    // A cool box as high as Panda's legs.
    static Node CoolBox(float x) => Panel("cool box", x, -265, 460, 170, "#DFF1FF", Flat("lid", 0, 70, 490, 40, "#8FCBF0", 18));

    /// <summary>
    /// Scales a group and then lifts it so that its ground stays put: whatever lies at y -345
    /// inside ends at -430 for each size. With 1.3 the lift is 448.5 - 430 = 18.5, and the cool
    /// box's lower edge goes from -350 to -455 and back up to -436.5. Pieces inside are therefore
    /// written as if the size were 1, with the box and the one who sits on it in the same
    /// coordinates.
    /// </summary>
    static Node Nearby(float size, params IEnumerable<IPiece?> pieces) => AsOne(pieces).Sized(size).At(0, 345 * size - 430);

    /// <summary>
    /// Picture and sign are tied together by factors of the size, so callers give one size and
    /// never place the text themselves. At size 980 and y -10, as on the wall, the sign sits at -10
    /// + 229.32 = 219.32 and may be 686 wide. The sprite decides whether the shop is open or
    /// closed; the sign is the same for both.
    /// </summary>
    static Node IceCreamShop(Sprite shop, float x, float y, float size) => AsOne(Pic(shop, x, y, size), Text("Ice cream", size * .062f, x, y + size * .234f, size * .7f, color: "#D9483F", weight: 800));

    /// <summary>
    /// Pages are given in telling order, each with its speaker, its sentence and its view. Friends
    /// who move together need matching numbers: Panda and Pip both run 260 to the right with the
    /// same times, so they stay 400 apart. At the market one Moves on the "pulling" group carries
    /// both, and their own positions count from the group. In the full shop, the window and door
    /// groups are fitted by hand to the shop's place and size and have to follow if it changes. A
    /// cone's index sets both its height and its time: .5, .8, 1.1, 1.4.
    /// </summary>
    public Node V1() => Story(
        ([("panda", "It's so hot! I want an ice cream.")], View(Place.Street, 1.4f, 200,
            Sun(620),
            Friend("panda", -330, Pose.Wave, 1.6f, -520).Feels(Feeling.Tired),
            Pic("💦", -60, 300, 200), Thinks("🍦", 250, 160, 440).Comes(1.2f))),
        ([("panda", "Hello? … Oh no, the shop is closed!")], View(Place.Street, 1.5f, -200,
            IceCreamShop(Closed, 360, 10, 1050),
            Friend("panda", -400, Pose.Knock, 1.35f, -450).FacingRight().AtIt().Does(Pose.Cry, 2.4f))),
        ([("pip", "Come on! The next shop is open.")], View(Place.Street, 1.4f, 250,
            IceCreamShop(Open, 400, 10, 940),
            Friend("panda", -900, Pose.Run, 1.15f, -440).FacingRight().Moves(-640, -440, .2f, 1.2f),
            Friend("pip", -500, Pose.Run, 1.3f, -450).FacingRight().Moves(-240, -450, .2f, 1.2f).Does(Pose.Point, 1.6f))),
        ([("panda", "It's full! I can't get in.")], View(Place.Street, 1.6f, -250,
        [
            IceCreamShop(Open, 330, 20, 1150),
            // They are squeezed behind the glass, and in the door.
            Group("window", 209, -158, 620, 320, [new Mask { Radius = 12 }, Friend("🐮", -210, Pose.Stand, .82f, -330), Friend("🐷", 210, Pose.Stand, .82f, -330), Friend("🦁", 0, Pose.Stand, .8f, -340).Feels(Feeling.Effort)]),
            Group("door", 659, -257, 190, 436, [new Mask { Radius = 8 }, Friend("🐶", 0, Pose.Ears, .58f, -210).Feels(Feeling.Effort)]),
            Friend("panda", -600, Pose.Push, 1.3f, -470).FacingRight().AtIt().Feels(Feeling.Effort),
        ])),
        ([("🦁", "One for me, one for me, and one for me!")], View(Place.Park, 1.7f, 200, 40,
        [
            Friend("🦁", 130, Pose.Hold, 1.6f, -560, "🍦").Feels(Feeling.Yummy),
            .. new[] { -70f, 20, 240, 330 }.Select((x, i) => Pic("🍦", x, i is 1 or 2 ? -190 : -130, 260).Comes(.5f + i * .3f)),
            Friend("panda", -680, Pose.Beg, 1, -430).Feels(Feeling.Hungry),
        ])),
        ([("pip", "Quick! There is one more shop.")], View(Place.Market, 1.5f, 0, 40,
            Sun(),
            Group("pulling", -260, 0, 0, 0,
                Friend("panda", -200, Pose.Stand, 1.4f, -460).Feels(Feeling.Tired),
                Friend("pip", 200, Pose.Pull, 1.4f, -460).AtIt()).Moves(160, 0, .2f, 2))),
        ([(Seller, "Sorry! All my boxes are empty.")], View(Place.Shop, 1.8f, -200, 40,
            Friend(Seller, -60, Pose.Shrug, 1.25f, -560).Feels(Feeling.Sad),
            Friend("mouse", 560, Pose.Shrug, 1.1f, -170), Pic("open-box", 560, -220, 560).Floating(),
            Pic("open-box", -640, -190, 520).Floating())),
        ([("panda", "Closed, full, empty! I'm so sad.")], View(Place.Street, Mood.Evening, 1.5f, 250, 40,
            Nearby(1.45f, CoolBox(-60), Friend("panda", -60, Pose.Sit, 1).Feels(Feeling.Cries)),
            Friend("pip", 560, Pose.Beg, 1.1f, -430).Feels(Feeling.Sad))),
        ([("pip", "Panda, there's snow on your trousers!")], View(Place.Street, Mood.Evening, 2, 0, 40,
        [
            Friend("panda", -130, Pose.Stand, 1.7f, -420).Feels(Feeling.Surprised),
            .. new[] { -230f, -130, -30 }.Select((x, i) => Cut("M 0 0 L 44 0 L 22 110 Z", 6, "#F2FBFF", "#8FCBF0").At(x - 22, -200 - i % 2 * 20)), Pic("snowdrift", -130, -170, 360),
            Friend("pip", 580, Pose.Point, 1.25f, -430).Feels(Feeling.Surprised),
        ])),
        ([("panda", "Brr! My bottom is cold!")], View(Place.Street, Mood.Evening, 1.5f, -250, 40,
            Nearby(1.35f, CoolBox(-60), Friend("panda", -60, Pose.Jump, .8f, -170).Feels(Feeling.Scared)),
            Pic("❄️", -260, -40, 220).Moves(-620, 230, .2f, 1.4f), Pic("❄️", 100, -40, 220).Moves(420, 330, .3f, 1.4f), Pic("❄️", -80, -60, 200).Moves(-420, 400, .5f, 1.4f),
            Friend("pip", 640, Pose.Laugh, 1.2f, -430))),
        ([(Driver, "Hey! You're sitting on my ice cream!")], View(Place.Street, Mood.Evening, 1.4f, 200, 40,
            Pic("🚚", -560, -60, 800).Floating(),
            Friend(Driver, 20, Pose.Laugh, 1.25f, -450),
            Nearby(1.3f, CoolBox(430), Pic("🍦", 290, -262, 150), Friend("panda", 500, Pose.Sit, 1).Feels(Feeling.Shy)))),
        ([("panda", "Hello! Can I help you?")], View(Place.Street, Mood.Evening, 1.4f, -200, 40,
            IceCreamShop(Open, 560, 10, 1000),
            Friend("pip", -680, Pose.Eat, 1.1f, -430, "🍦").Feels(Feeling.Yummy),
            Friend("panda", -600, Pose.Carry, 1.4f, -460).FacingRight().Moves(-90, -460, .2f, 1.6f).Feels(Feeling.Happy))));

    /// <summary>
    /// In each pair, both views repeat the place, zoom, x and height, so the second picture looks
    /// like the same spot at another moment. Change these numbers in both views or the pair no
    /// longer matches.
    /// </summary>
    public Node V2()
    {
        // An entry is either a picture, a sentence and a second picture, or a single view without
        // words, as the last two are. In the apple picture the basket starts to tip at .2 and the
        // first apple leaves at .4, with the others .08 apart, so they seem to fall out of it. The
        // apple under Mouse is a separate piece of 310, larger than the five that roll, and turns
        // for longer.
        return PhotoWall("bear", Place.LivingRoom, Words,
            (View(Place.Street, 1.4f, 200, 20,
                IceCreamShop(Closed, 180, -10, 980), Friend("pip", -480, Pose.Cry, 1.3f, -450)),
                "It's closed, and the cat has the key!", View(Place.Street, Mood.Evening, 1.4f, 200, 20,
                    IceCreamShop(Closed, 230, -10, 980), Friend("🐈", -430, Pose.Hold, 1.6f, -430, "🔑"))),
            (View(Place.Street, 1.4f, -200, 20,
                IceCreamShop(Open, 180, -10, 980), Friend("pip", -1000, Pose.Run, 1.3f, -450).FacingRight().Moves(-420, -450, .1f, 1).Does(Pose.Cheer, 1.2f)),
                "Come in! Oh … not all at once!", View(Place.Street, Mood.Evening, 1.4f, -200, 20,
                    IceCreamShop(Open, 230, -10, 980), Friend("🐘", 490, Pose.Cheer, .9f, -430), Friend("🐮", -190, Pose.Run, 1, -430).FacingRight(), Friend("🐷", 150, Pose.Run, 1, -430).FacingRight(), Friend("pip", -600, Pose.Head, 1.2f, -450).FacingRight().Feels(Feeling.Surprised))),
            (View(Place.Market, 1.4f, 100, 20,
                Pic("basket-of-apples", 250, -100, 820).Floating(), Friend("mouse", -440, Pose.Hold, 1.6f, -460, "🍎").Feels(Feeling.Worried)),
                "One more apple, and they all roll out!", View(Place.Market, Mood.Evening, 1.4f, 100, 20,
                    Pic("basket-of-apples", 0, -60, 700).Turns(30, .2f, .5f),
                    AsOne(new[] { (330f, -160f, 170f), (880, -150, 180), (190, -290, 200), (420, -280, 220), (880, -290, 210) }.Select((at, i) =>
                        Pic("🍎", 130, 30, at.Item3).Moves(at.Item1, at.Item2, .4f + i * .08f, .7f).Turns(-360, .4f, 1))),
                    // Somebody runs on the largest one.
                    AsOne(Pic("🍎", 650, -230, 310).Turns(-360, .4f, 3), Friend("mouse", 650, Pose.Run, 1.05f, -100).FacingRight().Feels(Feeling.Surprised)))),
            (View(Place.Market, 1.4f, -100, 20,
                Pic("🧺", 250, -100, 820).Floating(), Friend("mouse", -440, Pose.Shrug, 1.6f, -460).Feels(Feeling.Surprised)),
                "It's empty, so Mouse is sleeping in it.", View(Place.Market, Mood.Night, 1.4f, -100, 20,
                    Friend("mouse", 0, Pose.Sleep, 1.1f, 0).Meant(), Pic("🧺", 0, -130, 820), Pic("💤", 430, 330, 230).Comes(.4f))),
            (View(Place.Room, 1.4f, 0, 20,
                Friend("bear", -280, Pose.Drum, 1.4f, -460), Friend("mouse", 470, Pose.Ears, 1.4f, -450).Feels(Feeling.Worried), Pic("💥", 130, 330, 250)),
                "Now Mouse is noisy. Poor me!", View(Place.Room, Mood.Evening, 1.4f, 0, 20,
                    Friend("mouse", -330, Pose.Drum, 1.5f, -450).Feels(Feeling.Laughs), Friend("bear", 400, Pose.Ears, 1.3f, -450).Feels(Feeling.Worried), Pic("💥", -20, 330, 260))),
            (View(Place.Room, Mood.Night, 1.4f, 200, 20,
                Friend("owl", -280, Pose.Read, 1.5f, -470), Pic("🧸", 380, -200, 460).Floating(), Pic("💤", 560, 150, 230)),
                "Shh! Did you hear that feather?", View(Place.Room, Mood.Night, 1.4f, 200, 20,
                    Friend("owl", -330, Pose.Listen, 1.5f, -470).FacingRight(), Pic("🪶", 330, 500, 400).Moves(230, -260, .2f, 2).Turns(60, .2f, 2))),
            // On these, too, Bear and Mouse are together.
            View(Place.Kitchen, 1.4f, 0, 20, Friend("bear", -280, Pose.Read, 1.4f, -460), Friend("mouse", 470, Pose.Eat, 1.4f, -450, "🧀")),
            View(Place.Garden, 1.4f, 0, 20, Friend("bear", -280, Pose.Water, 1.4f, -460), Friend("mouse", 470, Pose.Dance, 1.4f, -450)));
    }

    // So far up are pages that have written words below them.
    const float Up = 200;

    /// <summary>A page with room for words below it, and what an answer brings.</summary>
    static Node Whole(Node page, params IEnumerable<Node> then) => Group("picture", 0, Up, World.Width, World.Height, page, Later("then", Group("", 0, 0, 0, 0, [new PopUp(), .. then])));

    // The ground goes on below the words that lie there.
    static Node High(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.5f, x, 40, with);

    /// <summary>
    /// The index given to Waits is the picture's place in the sequence, from 0. The order the
    /// caller passes is thus the order in which they are numbered, and an empty sequence leaves a
    /// node with no pictures in it.
    /// </summary>
    static Node Wholes(string name, IEnumerable<Node> pictures) => new Node(name) { With = { pictures.Select((picture, i) => Waits(i, picture)) } }.Fill();

    // A scene has the whole height, and beside it hangs a board with its sentence.
    static Node Beside(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.5f, x, 40, Enlarged(with));

    /// <summary>
    /// Pieces are written around the middle of the screen and moved as a whole: one at 0, 0 lands
    /// at -280, 50, and one at x 400 at 220. That keeps them left of the board, whose left edge is
    /// at 690 - 240 = 450.
    /// </summary>
    static Node Enlarged(IEnumerable<IPiece?> pieces) => AsOne(pieces).Sized(1.25f).At(-280, 50);

    /// <summary>
    /// The board hangs from a fixed upper edge at 398, because half the height is taken off to find
    /// its middle: 400 gives 198, 600 gives 98. The sentence stays at 318 for each height, so a
    /// taller board adds free space only below it. Two separate nodes come back, and the caller has
    /// to join them before moving them as one.
    /// </summary>
    static Node[] Board(string sentence, float height) => [Flat("board", 690, 398 - height / 2, 480, height, "#C98E5C", 40), Text(sentence, 56, 690, 318, 430, color: Color.White, weight: 800)];
}

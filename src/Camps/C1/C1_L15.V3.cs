/*
 * Builds a search through three places with ten requests, each paired with the spot that answers
 * it. V3 gives the places and the pairs to LooksFor, which returns the scene, and then adds three
 * more things that no request names. Most spots have a look for waiting and one for being found,
 * and the movements in the second tell a small story. The helpers below build the places, the mice
 * and the jigsaw.
 */
namespace Kestova.Camps;

// A doll's house where mice live, seen from inside, and the shop where its toys come from.
public sealed partial class C1_L15
{
    /// <summary>
    /// Puts the height before the size, while Friend wants the size first.
    /// </summary>
    static Node Mouse(Pose does, float x, float y, float size = 1) => Friend("🐁", x, does, size, y).Floating();

    public Node V3()
    {
        // The numbers in begins are the first requests of the places: 0 to 3 belong to the doll's
        // house, 4 to 6 to the shop, 7 to 9 to the shop at night. A request added to one place
        // moves the later numbers.
        var part = new C1_L15_V3 { places = [InTheDollsHouse(), InTheToyShop(), InTheShopAtNight()], begins = [0, 4, 7] };
        static Node Mei(Pose does) => Friend("mei", -660, does, 1.4f, -430);
        // Makes a new node at each call, because the robot is needed twice: once waiting and once
        // dancing.
        static Node Toy() => Pic(Whole, -205, -20, 700);
        static Node Banana() => Pic("🍌", -250, -300, 190);
        // Movements end where other pictures stand. The banana reaches (400, 260) at .45 and (800,
        // 60) at .75, and sinks behind the bin, which is listed after it. The puzzle piece goes to
        // (-425, 135), which is the jigsaw's centre (-560, 180) plus the hole's offset (135, -45),
        // and shrinks from 320 to .62 of that, about 198, to cover the hole of 190. Whoever moves
        // the jigsaw must move this target too.
        var scene = part.LooksFor(part.ClickItem, AsOne(), part.places,
            ("I see a basket. Do you?", Kit.Spot("", Basket, -130, -190, 370, basket => AsOne(Mouse(Pose.Cheer, -215, -120, .95f).Leaves(2), Mouse(Pose.Wave, -45, -120, .95f).Leaves(2), basket))),
            ("The old banana goes in here.", Kit.Spot("", 790, -170, 310, 380,
                AsOne(Pic(Bin, 800, -170, 370), Banana()),
                Mouse(Pose.Shout, 800, -30, 1.1f).Comes(.8f).Leaves(2.2f), Banana().Moves(400, 260, .1f, .35f).Moves(800, 60, .45f, .3f).Sounds("fx:bounce", .8f), Pic(Bin, 800, -170, 370))),
            ("Good night! Where do I sleep?", Kit.Spot("", -620, -170, 600, 360,
                AsOne(Pic(Bed, -620, -150, 620), Mouse(Pose.Stand, -470, -135, 1.1f)),
                AsOne(Pic(Bed, -620, -150, 620), Pic("🐭", -790, -70, 210).Turned(25)), Pic("💤", -560, 110, 210).Comes(.5f))),
            ("I put my books on it.", Kit.Spot("", "scenery/shelf", 350, -145, 500, shelf => AsOne(shelf,
                Mouse(Pose.Read, 260, 55), Pic("📚", 430, 400, 200).Moves(430, 140, .1f, .5f).Sounds("fx:bounce", .6f)))),
            ("I see a wheel. Touch it!", Kit.Spot("", Wheel, 60, -130, 580, wheel => AsOne(wheel.Turns(-1400, .1f, 6), Mouse(Pose.Run, 60, -370, 1.2f)))),
            ("Whoosh! It can fly.", Kit.Spot("", "🪁", 650, -130, 480, kite => AsOne(kite, Mouse(Pose.Hold, 700, -370, .9f)).Moves(0, 260, .1f, .8f).Moves(-60, 190, .9f, .8f).Sounds("fx:whoosh", .1f))),
            ("The whale needs one more piece.", Kit.Spot("", "🧩", -640, -260, 320, piece => AsOne(Jigsaw(), piece.Moves(-425, 135, .1f, .8f).Grows(.62f, .1f, .8f).Sounds("fx:pop", .9f)))),
            ("Mei wants to dance with her.", Kit.Spot("", 220, -180, 330, 460,
                AsOne(Mei(Pose.Beckon), Pic("🪆", 220, -180, 470)),
                Mei(Pose.Dance), Pic("🪆", 220, -180, 470).Bobs(0, 90, .1f).Wobbles(18, .1f).Bobs(0, 90, .8f).Wobbles(18, .8f))),
            ("He says beep, beep!", Kit.Spot("", -205, -60, 460, 720, Toy(), Toy().Wobbles(8, .1f).Bobs(0, 120, .1f).Wobbles(8, .8f).Bobs(0, 120, .8f))),
            ("Choo, choo! Put it on the shelf.", Kit.Spot("", "🚂", 620, -220, 410, train => train.Moves(360, 350, .1f, .4f).Moves(690, 205, .5f, .4f).Sounds("fx:bounce", .9f))));
        // Nobody asks for these, but the last thing in each place isn't alone.
        Node[] others = [.. new (Sprite What, float X, float Y, float Size)[] { ("clock 7:30", 690, 220, 210), ("🧸", -350, -250, 260), ("⚽", -15, -285, 180) }
            .Select(other => Kit.Spot("", other.X, other.Y, other.Size, other.Size, Pic(other.What, other.X, other.Y, other.Size)))];
        // Added at the end, so that the indexes of the spots already in the list stay as they are.
        part.itemsList = [.. part.itemsList, .. others];
        // Needs the longer list from the line before, or IndexOf would give -1. Inserting at the
        // wrong sign's index keeps the sign above these things.
        foreach (var other in others) scene.Add(other.Calls(part.ClickItem, Array.IndexOf(part.itemsList, other)), part.wrongSign!.Index);
        return scene;
    }

    // Pip's face fills the little window.
    static Node InTheDollsHouse() => View(new(Place.Room) { Without = Furnishing.All | Furnishing.Window }, 1.4f, 0, 40,
        Group("window", -110, 250, 860, 460, new Mask { Radius = 50 }, Landscape(new(Place.Room, Mood.Evening), 1), Friend("pip", 0, Pose.Stand, 2.5f, -860).Feels(Feeling.Happy).Looks(0, -6)),
        Flat("frame", -110, 250, 890, 490, Color.Clear, 60).Edged(34, "#FFF4E6"),
        Near("curtain", -600, 210, 560), Near("curtain", 380, 210, 560).Mirrored());

    static Node InTheToyShop() => View(Place.Shop, Mood.Evening, 1.4f, 200, 60);

    /// <summary>The sea, with a hole.</summary>
    static Node Jigsaw() => AsOne(
        Panel("jigsaw", -560, 180, 600, 400, Color.White, Pic("🐳", -80, 0, 340), Flat("hole", 135, -45, 190, 190, "#C9D6E4", 30)).Framed("#C98E5C"));

    /// <summary>
    /// The plank is the shelf for the train: 410 in size and sent to y 205, it comes to stand with
    /// its lower edge at 0.
    /// </summary>
    static Node InTheShopAtNight() => View(Place.Shop, Mood.Night, 1.2f, -150, 40,
        Pic("soft light", 60, 60, 1500),
        Plank(700, 0, 520, 46));
}

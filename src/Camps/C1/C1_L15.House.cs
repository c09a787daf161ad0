/*
 * Builds a listening game in which ten lines are each answered by touching a picture, spread over
 * a doll's house and a toy shop. V3 makes both settings up front and gives them to a C1_L15_V3
 * script, along with the lines and their answers in one ordered list. The script works out from a
 * question's number which setting and which pictures are active. The answers' coordinates are
 * absolute, so they have to fit the rooms and the jigsaw that the helpers draw.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A doll's house into which Pip looks, and the shop where its toys come from.
public sealed partial class C1_L15
{
    public Node V3()
    {
        // Questions 0 to 3 belong to the house and 4 to 9 to the shop: for question 4, two entries
        // of begins are not above it, and 2 - 1 gives place 1. A question added before the wheel
        // shifts that 4.
        var part = new C1_L15_V3 { places = [InTheDollsHouse(), InTheToyShop()], begins = [0, 4] };
        // These four make a new node at each call, because a figure is needed twice at one spot:
        // once still and once moving.
        static Node Mouse(Pose does, float x, float y) => Friend("🐁", x, does, .8f, y).Floating();
        static Node Mei(Pose does) => Friend("mei", -745, does, 1.15f, -400);
        static Node Legs() => Pic("robot's legs", 170, -250, 330).Floating();
        static Node Head() => Pic("robot's head", 170, 10, 380).Floating();
        return part.LooksFor(part.ClickItem, AsOne(), part.places,
            ("I see a basket. Do you?", Kit.Spot("", "🧺", -130, 215, 300, basket => AsOne(Friend("🐈", -130, Pose.Cheer, .62f, 190), basket))),
            ("The old banana goes in here.", Kit.Spot("", 590, 190, 230, 240,
                AsOne(Pic("🍌", 400, 130, 130), Pic("🗑️", 590, 185, 220)),
                Friend("🐒", 590, Pose.Cheer, .5f, 190),
                Pic("🍌", 400, 130, 130).Moves(500, 340, .1f, .4f).Moves(590, 230, .5f, .3f).Sounds("fx:bounce", .8f), Pic("🗑️", 590, 185, 220))),
            ("Good night! Where do I sleep?", Kit.Spot("", -170, -150, 420, 300,
                AsOne(Pic("🛏️", -170, -150, 350), Mouse(Pose.Stand, 130, -300)),
                Mouse(Pose.Stand, 130, -300).Moves(-280, -110, .1f, .4f).Leaves(.5f),
                Pic("🐭", -270, -105, 130).Turned(20).Comes(.5f),
                Pic("🛏️", -170, -150, 350),
                Pic("💤", -130, 0, 130).Comes(.9f))),
            ("I put my books on it.", Kit.Spot("", "scenery/shelf", 590, -165, 330, shelf => AsOne(shelf, Pic("📚", 590, 300, 110).Moves(590, 10, .1f, .5f).Sounds("fx:bounce", .6f)))),
            ("I see a wheel. Touch it!", Kit.Spot("", "🛞", 750, -170, 430, wheel => wheel.Moves(-1350, -170, .1f, 1.8f).Turns(900, .1f, 1.8f))),
            ("Whoosh! It flies.", Kit.Spot("", "🪁", -430, 250, 350, kite => kite.Moves(0, 330, .1f, .6f).Moves(-560, 250, .7f, .7f).Moves(-430, 270, 1.4f, .5f).Sounds("fx:whoosh", .1f))),
            ("One piece is still here.", Kit.Spot("", "🧩", 460, -255, 300, piece => piece.Moves(435, 215, .1f, .8f).Grows(.7f, .1f, .8f).Sounds("fx:pop", .9f))),
            ("He says beep, beep!", Kit.Spot("", 170, -80, 380, 640, AsOne(Legs(), Head()), Legs().Wobbles(8, .1f).Wobbles(8, .8f), Head().Bobs(0, 190, .1f).Bobs(0, 190, .8f))),
            ("Mei wants to dance with her.", Kit.Spot("", -480, -210, 290, 360,
                AsOne(Mei(Pose.Beckon), Pic("🪆", -480, -210, 370)),
                Mei(Pose.Dance), Pic("🪆", -480, -210, 370).Bobs(0, 90, .1f).Wobbles(18, .1f).Bobs(0, 90, .8f).Wobbles(18, .8f))),
            ("Choo, choo! Put it on the shelf.", Kit.Spot("", "🚂", -150, -265, 310, train => train.Moves(500, 420, .1f, .5f).Moves(790, 250, .6f, .3f).Sounds("fx:bounce", .9f))));
    }

    /// <summary>
    /// The rooms leave 30 between them both ways: 720 from centre to centre less a width of 690,
    /// and 385 less a height of 355.
    /// </summary>
    static Node InTheDollsHouse() => View(new(Place.LivingRoom) { Without = Furnishing.All }, 1.4f, 0, 0,
        Friend("pip", -760, Pose.Stand, 2.1f, -900).Feels(Feeling.Happy).Looks(8, 2),
        Cut("M -780 0 L 0 -330 L 780 0 Z", 20, "#F2647A", "#C93F5C").At(230, 430),
        Plank(230, 55, 1480, 800),
        DollsRoom(-130, 245, new(Place.Kitchen)),
        DollsRoom(590, 245, new(Place.Bathroom)),
        DollsRoom(-130, -140, new(Place.Bedroom, Mood.Night)),
        DollsRoom(590, -140, new(Place.LivingRoom, Mood.Evening)));

    /// <summary>
    /// Changes the backdrop that it is given, so callers pass a new one for each room.
    /// </summary>
    static Node DollsRoom(float x, float y, Backdrop room)
    {
        room.Without = Furnishing.All;
        return Group("room", x, y, 690, 355, new Mask { Radius = 20 }, Landscape(room, .45f, 0, 55));
    }

    /// <summary>
    /// The hole lies at 330 + 105, 280 - 65, which is the 435, 215 that the puzzle piece in V3
    /// moves to; shift both together.
    /// </summary>
    static Node InTheToyShop() => View(new(Place.Shop, Mood.Evening) { Without = Furnishing.All }, 1.2f, 0, 60,
        // A jigsaw of the sea, with a hole.
        Panel("jigsaw", 330, 280, 420, 320, Color.White, Pic("🐳", -60, 0, 250), Flat("hole", 105, -65, 130, 130, "#C9D6E4", 20)).Framed("#C98E5C"),
        Plank(800, 105, 420, 40));
}

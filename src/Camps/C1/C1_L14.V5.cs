/*
 * Builds a game of fifteen cards in which turning a card over plays a small scene of its thing
 * opening. V5 joins three lists by position alone: the cards given to Duel, the lines given to
 * Tell and the scenes from Opened. Many scenes hold a closed and an open picture and swap them at
 * the moment Shut. For the door and the window the view is there from the start, and it is the
 * cover in front of it that leaves. Doorway, DoorLeaf, Bag and Umbrella are shared with the rest
 * of the class.
 */
namespace Kestova.Camps;

// Two want the same things, and whatever is turned over opens.
public sealed partial class C1_L14
{
    /// <summary>
    /// A new card needs its entry at the same position in all three lists, or every later card gets
    /// the wrong line and scene. The door, for example, is the third card, "Open the door!" the
    /// third line, and the scene with DoorLeaf the third one in Opened.
    /// </summary>
    public Node V5()
    {
        var part = new C1_L14_V5();
        // The first five are among the lesson's Words, so the name is enough. The other ten are
        // not in that list and bring their own picture, either an emoji or a name such as
        // scenery/fridge.
        var duel = Duel(
        [
            Taught("umbrella"), Taught("bag"), Taught("door"), Taught("window"), Taught("box"), new("key", "🔑", "", ""), new("letterbox", "📬", "", ""), new("lock", "🔒", "", ""),
            new("book", "📕", "", ""), new("hand", "✊🏻", "", ""), new("mouth", "👄", "", ""), new("present", "🎁", "", ""), new("fridge", "scenery/fridge", "", ""), new("juice", "🧃", "", ""), new("egg", "🥚", "", ""),
        ], part);
        // The lines are written out, not made from the card names, because they differ in more
        // than the noun: "Here is the key!", "Open your hand!", "Crack the egg!".
        Tell(part,
            "Open the umbrella!", "Open the bag!", "Open the door!", "Open the window!", "Open the box!", "Here is the key!", "Open the letterbox!", "Open the lock!",
            "Open the book!", "Open your hand!", "Open your mouth!", "Open the present!", "Open the fridge!", "Open the juice!", "Crack the egg!");
        // Counted from zero, 5 is the position of the key, which the sentence names too, so both
        // must follow if the cards are put in another order. The key's scene has no closed state
        // and doesn't use Shut. In the letterbox scene the three letters are given -720/60,
        // -590/210 and -460/360 as i goes from 0 to 2, which spreads them out.
        return duel.ShowsATurn("Turn over a card! We both want the key.", 5).PlayedOn(Opened());
    }

    // So long one sees it closed.
    const float Shut = .7f;

    /// <summary>For each card, who or what comes out.</summary>
    static IEnumerable<Node> Opened() =>
    [
        // It is for the largest of all.
        Page(Place.Park, Mood.Rain,
            Friend("🐘", 60, Pose.Stand, 1.3f, -430),
            Pic("🌂", 620, -120, 560).Leaves(Shut), Pic(Umbrella, 60, 170, 860).Floating().Comes(Shut),
            Friend("pip", -640, Pose.Cheer, 1.2f, -410)),
        View(Place.Meadow, 1.2f, 0, 40,
            Friend("🐒", 0, Pose.Cheer, 1.1f, 60).Floating().Comes(Shut), Pic(Bag, 0, -130, 700),
            Friend("pip", -620, Pose.Head, 1.3f, -410).Feels(Feeling.Surprised)),
        View(Place.LivingRoom, 1.2f, 0, 60,
            Doorway(200, 20, 580, 860, Landscape(Place.Space, .9f), Friend("robot", 0, Pose.Wave, 1.3f, -410)),
            DoorLeaf(200, 20, 560, 840, Color.Green).Leaves(Shut),
            Friend("fox", -520, Pose.Head, 1.4f, -470).Feels(Feeling.Surprised)).Bare(),
        View(Place.LivingRoom, Mood.Evening, 1.2f, 200, 60,
            Doorway(200, 90, 820, 600, Landscape(Place.Jungle, .7f), Friend("🦒", 0, Pose.Stand, 1.6f, -600)),
            AsOne(SideBySide(2, 410).Select(x => Box(x + 200, 90, 400, 600, 14, "#5FC0A8", "#3A9482"))).Leaves(Shut),
            Friend("zarir", -560, Pose.Wave, 1.4f, -470)).Bare(),
        View(Place.Street, 1.2f, 0, 40,
            Parcel(0, -440, 640, boxes[0]).Leaves(Shut), OpenParcel(0, -440, 640, boxes[0], Friend("🦖", 0, Pose.Cheer, 1, 350)).Comes(Shut),
            Friend("zarir", 680, Pose.Run, 1.2f, -410).AtIt().Feels(Feeling.Scared)),
        Page(Place.Cave,
            Pic("soft light", 0, 0, 1500),
            Pic("🔑", 0, -60, 760).Floating().Wobbles(8, .3f),
            Friend("fox", -600, Pose.Beg, 1.3f, -420), Friend("zarir", 600, Pose.Beg, 1.3f, -420)),
        View(Place.Hills, 1.2f, 0, 40,
            Pic("📪", 0, -80, 860).Leaves(Shut), Pic("📬", 0, -80, 860).Comes(Shut),
            AsOne(Enumerable.Range(0, 3).Select(i => Pic("💌", -200, -30, 200).Moves(-720 + i * 130, 60 + i * 150, Shut, .6f))).Comes(Shut)),
        View(Place.Forest, 1.3f, 0, 40,
            Pic("🔒", 0, -110, 700).Leaves(Shut), Pic("🔓", 0, -110, 700).Comes(Shut),
            Friend("fox", -560, Pose.Hold, 1.3f, -420, "🔑"), Friend("zarir", 580, Pose.Cheer, 1.3f, -420)),
        // The sea is in it.
        View(Place.Library, 1.2f, 0, 40,
            Pic("📕", 0, -130, 620).Leaves(Shut),
            AsOne(Pic("🐳", 0, 130, 560).Bobs(0, 40, 1), Pic("📖", 0, -220, 760)).Comes(Shut)),
        Page(Place.Garden,
            Pic("✊🏻", 0, -100, 700).Floating().Leaves(Shut), Pic("🖐🏻", 0, -100, 760).Floating().Comes(Shut),
            Pic("🦋", 0, -60, 300).Comes(Shut).Moves(420, 260, 1.2f, 1)),
        View(Place.Zoo, 1.2f, 0, 40,
            Friend("🦁", 160, Pose.Stand, 1.9f, -430).Does(Pose.Laugh, Shut),
            Friend("mouse", -560, Pose.Ears, 1.1f, -410).Feels(Feeling.Scared)),
        Page(Place.Party,
            Pic("🎁", 0, -120, 680).Leaves(Shut), Friend("🐕", 0, Pose.Jump, 1.7f, -400).Comes(Shut), Pic("🎀", 60, 330, 200).Comes(Shut),
            Friend("fox", -620, Pose.Clap, 1.2f, -410)),
        // It is nice and cold in there.
        View(Place.Kitchen, 1.2f, 0, 60,
            Pic("scenery/fridge", 0, -20, 860).Leaves(Shut), AsOne(Pic("scenery/open fridge", 0, -20, 860), Friend("🐧", 0, Pose.Wave, 1.1f, -390)).Comes(Shut),
            Friend("fox", -600, Pose.Head, 1.3f, -420).Feels(Feeling.Surprised)).Bare(),
        View(Place.Beach, 1.2f, 0, 40,
            Pic("🧃", 0, -130, 660), Pic("💦", 60, 300, 360).Comes(Shut),
            Friend("zarir", 600, Pose.Sneeze, 1.3f, -420), Friend("fox", -600, Pose.Laugh, 1.3f, -420)),
        Page(Place.Farm,
            Pic("🥚", 0, -100, 640).Wobbles(8, .1f).Leaves(Shut), Pic("🐣", 0, -100, 700).Comes(Shut),
            Friend("pip", -600, Pose.Clap, 1.3f, -420)),
    ];
}

/*
 * Builds a round of cards about Panda's rooms and a story of Mouse's visit, both as trees of
 * nodes. V3 lets TurnThem make the scene, rearranges its children, and then joins each card to a
 * page that is shown large and also as a photo on the card. V5 strings its pages together with
 * their spoken lines. The private methods each build one page from nothing and keep no state, so a
 * page can be changed on its own. What does tie things together is order: pages are matched to
 * cards by position, and movements within a page by their delays.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Mouse comes to see the house, and somebody eats its garden.
public sealed partial class C2_L08
{
    // Panda has hung up pictures of his home, and the friends find them again.
    public Node V3()
    {
        // Everything below relies on the order of these four: the pages are paired with the cards
        // by index, so the first has to be the one with the bed and the last the one with the
        // flower.
        var scene = By(new C2_L08_V3(), () => TurnThem(
        [
            Taught("bedroom", "This is my bedroom.", "Good night! Where does Panda go?"),
            Taught("kitchen", "This is my kitchen.", "I'm hungry! Where do we go?"),
            Taught("bathroom", "This is my bathroom.", "My feet are dirty! Where do I go?"),
            Taught("garden", "I have a garden, too.", "Mmm! I want to smell a flower."),
        ]));
        // They fill their frames.
        foreach (var picture in scene.AllBelow<Picture>().Where(p => p.Node.Name == "Image")) picture.Node.Size = new(-12, -12);
        // Only now is the last child the one that came with the scene; after the first Add it
        // would be another.
        scene.Children[^1].Destroy();
        var cards = scene.Children.Take(4).ToArray();
        // The scale is worked out from the card's own width, so that each ends up 405 wide; a card
        // of 900 gets .45. Position and scale change, but not Width, which is why it still serves
        // as the measure for the photo below.
        foreach (var (card, at) in cards.Zip(InRows(4, 2, 470, 420, 50, 75))) (card.Position, card.Scale) = (at, new(405 / card.Width));
        // The figure that came with the scene goes, as Panda and Mouse stand there instead. First
        // throws if there is none.
        scene.Children.First(piece => piece.Get<Actor>() is not null).Destroy();
        scene.Add(Friend("panda", -740, Pose.Wave, 1.35f, -540).Looks(8, 4));
        scene.Add(Friend("mouse", 700, Pose.Think, 1.25f, -480).Looks(-8, 6));
        // Each page is used three times: as a photo on its card, as a page in the scene, and in
        // opens. The work is done while the list is being filled, which happens at once. Zip stops
        // at the shorter side, so a missing page would leave a card without a photo and without
        // any error. The photo is 1.7 times as wide as the card and is cut to a frame 20 smaller
        // on every side.
        scene.Get<C2_L08_V3>()!.opens = [.. new[] { Snores(), EatsAll(), WashesHisFeet(), Sneezes() }.Zip(cards, (page, card) =>
        {
            // From now on the picture on the wall shows it, too.
            card["face"].Add(Later("found", Group("found", 0, 0, card.Width - 40, card.Height - 40, new Mask { Radius = 30 }, Photo(page, 0, 0, card.Width * 1.7f))));
            scene.Add(Later(page));
            return page;
        })];
        return scene;
    }

    /// <summary>
    /// The mouse floats at a height of 90, so she is beside the bed and not on the ground; she
    /// comes last and lies over whatever she touches.
    /// </summary>
    static Node Snores() => View(new(Place.Bedroom, Mood.Night), 1.4f, 0, 60,
        Friend("panda", 60, Pose.SleepInBed, 1.7f, Foot), Pic("💤", -60, 300, 260).Floating().Grows(1.5f, .2f, .8f),
        Friend("mouse", 590, Pose.Ears, .85f, 90).Floating().Meant().Feels(Feeling.Angry).Trembles()).Bare();

    /// <summary>
    /// Seven pancakes are stacked from 70 up to 334 in steps of 44. Every second one is 14 further
    /// right, which makes the pile look unsteady, and each lies over the one below.
    /// </summary>
    static Node EatsAll() => View(new(Place.Kitchen), 1.5f, 200, 60,
        Near("small stove", 260, -220, 640),
        AsOne(Enumerable.Range(0, 7).Select(i => Pic("pancake", 260 + i % 2 * 14, 70 + i * 44, 300).Floating())),
        Friend("panda", -230, Pose.Eat, 1.4f, Foot, "pancake").FacingRight().Feels(Feeling.Yummy)).Bare();

    /// <summary>
    /// The order makes the bath: Panda, then the tub that hides his lower half, then the soles,
    /// which look out over its edge. They turn against each other, 12 and -12, and swap at 1, so
    /// both need the same delays.
    /// </summary>
    static Node WashesHisFeet() => View(new(Place.Bathroom), 1.4f, 0, 60,
        Friend("panda", 0, Pose.Cheer, 1.3f, -230).InAHole().Feels(Feeling.Laughs),
        Near("long bath", 0, -230, 1050),
        Sole(-130, -110, 2.1f, "#45405F").Wobbles(12, .1f).Wobbles(-12, 1), Sole(130, -110, 2.1f, "#45405F").Wobbles(-12, .1f).Wobbles(12, 1),
        Friend("🦆", 560, Pose.Cheer, .9f, Foot), Pic("🫧", -330, 120, 260), Pic("🫧", 400, 150, 230)).Bare();

    /// <summary>
    /// The flower bends and the bee is carried off at .6, both at once, as one gust. Whoever
    /// changes the moment of the sneeze has to change both.
    /// </summary>
    static Node Sneezes() => View(new(Place.Garden), 1.6f, -200, 60,
        Friend("panda", 250, Pose.Sneeze, 1.35f, Foot),
        Pic("🌻", -240, -110, 640).Turns(-50, .6f, .3f), Friend("🐝", -420, Pose.Fly, .8f, 200).Moves(-1200, 400, .6f, 1.4f));

    /// <summary>
    /// Each page stands with the lines that are spoken over it. With the ten flowers, Panda has to
    /// finish his sentence first: Zarir sets out at 4.8, the flowers go from 5 to 6.8, .2 apart,
    /// and he is across at 7. His run and their delays have to keep the same pace.
    /// </summary>
    public Node V5() => Story(
        ([("mouse", "Knock, knock! Are you at home?")], AtTheDoor(isOpen: false)),
        ([("panda happy", "Hello, Mouse! Come into my house!")], AtTheDoor(isOpen: true)),
        ([("panda", "This is my living room. Sit down!"), ("mouse scared", "Help! Where am I?")], SoftSofa()),
        ([("mouse", "Do you have a garden?"), ("panda proud", "I have a garden with ten flowers!")], TenFlowers()),
        ([("zarir yummy", "Mmm! Your garden is so good!"), ("panda angry", "Zarir! Don't eat my flowers!")], ZarirEats()),
        ([("panda", "Come into the kitchen. I have cake!"), ("zarir shy", "Sorry, Panda! This one is for you.")], TheLastFlower()));

    // It is a large door for her.
    static Node AtTheDoor(bool isOpen) => View(new(Place.Street), 1.8f, 400, 60,
        Box(430, 80, 1500, 1100, 0, "#FFE3B0", "#EDBE85"),
        Box(720, 200, 300, 230, 0, "#CDEBFF", "#9CCFF5"), Near("window", 720, 190, 380),
        isOpen ? AsOne(PandasRooms.Empty("living room", 560, 860).At(130, 20), Friend("panda", 130, Pose.Wave, 1.25f, -390).Feels(Feeling.Happy).Looks(-3, -8))
            : AsOne(Box(130, 20, 560, 860, 0, "#4FA58C"), Near("cottage door", 130, 0, 900)),
        Box(130, 20, 590, 890, 40, Color.Clear).Edged(30, "#B9713F"),
        Near("roses", 720, -300, 620),
        isOpen ? Friend("mouse", -330, Pose.Wave, .95f, -400).FacingRight().Feels(Feeling.Happy) : Friend("mouse", -330, Pose.Knock, .95f, -400).AtIt().FacingRight(),
        Pic("🎁", -560, -330, 200));

    // Whoever sits down on it sinks in: only ears look out.
    static Node SoftSofa() => View(new(Place.LivingRoom), 1.5f, 300, 40,
        Group("sofa", -150, -40, 0, 0,
            Box(0, -70, 760, 360, 80, "#4C8DFF", "#356FD8"),
            Group("seat", 0, 60, 700, 700,
                new Mask(),
                Friend("mouse", 0, Pose.Stand, 1.2f, -215).Moves(0, -500, 2.4f, .5f).Sounds("fx:bounce", 2.4f)),
            Box(0, -205, 800, 190, 60, "#6BA3FF", "#3F7BE6"),
            Box(-400, -170, 120, 290, 60, "#5C97FF", "#356FD8"),
            Box(400, -170, 120, 290, 60, "#5C97FF", "#356FD8")).Sized(1.3f),
        Friend("panda", 720, Pose.Point, 1.35f, -480).Does(Pose.Eyes, 3).Feels(Feeling.Surprised, 3).Looks(-8)).Bare();

    // All ten are there while he says it. Then one after the other is pulled away, and somebody's ears go along below.
    static Node TenFlowers() => View(new(Place.LivingRoom), 1.3f, 0, 0,
        Group("window", 60, 130, 1180, 640,
            [
                new Mask { Radius = 40 },
                Landscape(new(Place.Garden), 1.1f, -90, 60),
                .. SideBySide(10, 112).Select((x, i) => Pic("🌷", x, -110, 330).Floating().Moves(x, -480, 5 + i * .2f, .25f)),
                Friend("zarir", -760, Pose.Stand, .9f, -590).Moves(620, -590, 4.8f, 2.2f),
            ]),
        Box(60, 130, 1200, 660, 44, Color.Clear).Edged(30, "#FFF6E6"),
        Near("curtain", -600, 120, 860),
        Near("curtain", 720, 120, 860).Mirrored(),
        Friend("mouse", -740, Pose.Ask, 1.35f, -540).Looks(8, 4).Does(Pose.Head, 5.4f).Feels(Feeling.Surprised, 5.4f),
        Friend("panda", 790, Pose.Stand, 1.25f, -540).Looks(-8).Does(Pose.Promise, 2.4f).Feels(Feeling.Proud, 2.4f)).Bare();

    /// <summary>
    /// Panda starts far to the right at 1300 and stops at 560 by 2.2, just before he takes his head
    /// in his hands at 2.3. He is listed before the fence and so stays behind it, while Zarir is in
    /// front.
    /// </summary>
    static Node ZarirEats() => View(new(Place.Garden), 2, -300, 0,
        Friend("panda", 1300, Pose.Run, 1.3f, -300).Moves(560, -300, 1.4f, .8f).Does(Pose.Head, 2.3f),
        Near("white fence", 500, -200, 1500),
        Friend("zarir", -330, Pose.Eat, 1.7f, -600, "🌷").FacingRight().Feels(Feeling.Shy, 3.6f).Looks(8, 0, 2.6f),
        Pic("🌿", -790, -330, 300).Floating(),
        Pic("tufts", 100, -410, 2000).Floating());

    /// <summary>
    /// Zarir is there twice at the same point: with the flower until 3.4, without it from then on.
    /// Panda holds it from 3.6, so it is in nobody's hands for .2. The table top is listed after
    /// them and covers their lower halves; cake and mouse are on it.
    /// </summary>
    static Node TheLastFlower() => View(new(Place.Kitchen, Mood.Evening), 1.6f, 200, 0,
        Friend("panda", -660, Pose.Point, 1.35f, -440).Gets("🌷", 3.6f).Feels(Feeling.Happy, 3.6f).Looks(8),
        Friend("zarir", 700, Pose.Hold, 1.2f, -430, "🌷").Feels(Feeling.Shy).Leaves(3.4f),
        Friend("zarir", 700, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Shy).Appears(3.4f),
        Plank(0, -440, 2000, 260),
        Pic("🎂", 50, -110, 560).Floating(),
        Friend("mouse", 120, Pose.Eat, .7f, -370));
}

/*
 * Asks eight picture questions in which a friend is missing something and one of three things
 * lying beside them helps. V4 first makes the eight friends, then gives By a C10_L03_V4 and a
 * lambda that returns the pages. Each page holds a question, the name of the right thing, a view
 * with the friend and the things, and a line about the outcome. The right thing also carries an
 * Instead, which puts a new picture in the place of the waiting friend.
 */
namespace Kestova.Camps;

// Before the taxi comes, everybody still needs something. It lies beside them, among other things.
public sealed partial class C10_L03
{
    /// <summary>
    /// The name after each question has to equal the name of one Thing in its view: "forget" is the
    /// bag, not the apple or the crayon. Only that Thing has an Instead and the pictures that go
    /// with it, so whoever changes an answer has to move these to the other Thing as well.
    /// </summary>
    public Node V4()
    {
        // A friend at -600 leaves room for things at -60, 350 and 760, and one at 600 for things
        // at -740, -320 and 110. The sides alternate from page to page, so a friend who changes
        // sides takes all three things along.
        const float left = -600, right = 600;
        // They are made ahead of the pages because each is needed twice: to stand in the view, and
        // as the "of" of its Instead. Both must be the same node. A second call of Friend would
        // name somebody who isn't on the page.
        Node mei = Friend("mei", left, Pose.Carry, 1.35f, holds: "👕"), jun = Friend("jun", right, Pose.Head, 1.35f).Feels(Feeling.Worried), dad = Friend("dad", left, Pose.Think, 1.2f).Feels(Feeling.Worried),
            pip = Friend("pip", right, Pose.Shrug, 1.4f).Wears(Clothes.Barefoot).Feels(Feeling.Worried), mum = Friend("mum", left, Pose.Shrug, 1.2f).Feels(Feeling.Worried), rabbit = Friend("rabbit", right, Pose.Point, 1.2f),
            fox = Friend("fox", left, Pose.Hold, 1.35f, holds: "🍫").Feels(Feeling.Laughs).OnFace(Pic("chocolate on teeth", 0, 0, 0), .2f, .34f), panda = Friend("panda", right, Pose.Shrug, 1.35f).Feels(Feeling.Worried);
        // Ten T-shirts fly into the first suitcase. For i = 7 the colour is Pastels[2], the goal
        // is x = 340 + 26 = 366 and y = -40 + 350 = 310, and it leaves at .1 + .84 = .94. Pastels
        // is used up to index 4, so it needs five colours.
        return By(new C10_L03_V4(), () => AskOnPages(Place.Street, "grandma",
            new("Mei's T-shirts are going on holiday, too. What's she going to do?", "pack", View(Place.Bedroom, Mood.Day, 1.3f, mei,
                Thing("wash", "washing-machine", -60, 380),
                Thing("pack", Open, 350, 380, new Instead { of = mei }, Friend("mei", left, Pose.Throw, 1.35f, holds: "👕"), Pic(Open, 350, -130, 520),
                    AsOne(Enumerable.Range(0, 10).Select(i => Pic(Dyed("👕", Pastels[i % 5]), -300, 100, 250).Moves(340 + i % 3 * 26, -40 + i * 50, .1f + i * .12f, .4f)))),
                Thing("sleep", "🛏️", 760, 380)).Bare(),
                "One T-shirt, two T-shirts, ten T-shirts …"),
            new("Jun has no books today. What did he forget?", "forget", View(Place.Classroom, Mood.Day, 1.3f, jun,
                Thing("eat", "🍎", -740, 380),
                Thing("forget", "🎒", -320, 380, new Instead { of = jun }, Friend("grandma", -160, Pose.Run, 1.2f).FacingRight(), Friend("jun", right, Pose.Carry, 1.35f, holds: "🎒")),
                Thing("draw", "🖍️", 110, 380)),
                "He forgot his bag. Luckily I'm fast!"),
            new("Dad is lost in a new town. What's he going to need?", "guidebook", View(Place.Street, Mood.Evening, 1.3f, dad,
                Thing("toothbrush", Toothbrush, -60, 380),
                Thing("sun hat", SunHat, 350, 380),
                Thing("guidebook", Guidebook, 760, 380, new Instead { of = dad }, Friend("dad", left, Pose.Eat, 1.2f, holds: "🍦").Feels(Feeling.Yummy), Pic(Guidebook, 760, -229, 380))),
                "Now he knows where the ice cream is."),
            new("Ouch, ouch, ouch! What are Pip's feet going to need?", "flip-flops", View(Place.Beach, Mood.Day, 1.3f, pip,
                Thing("sun hat", SunHat, -740, 380),
                Thing("snorkel", Snorkel, -320, 380),
                Thing("flip-flops", FlipFlops, 110, 380, new Instead { of = pip }, InFlipFlops(Friend("pip", right, Pose.Cheer, 1.4f), right, 1.4f))),
                "Flip, flop, and no more ouch!"),
            new("The phone says: one per cent! What's Mum looking for?", "charger", View(Place.Airport, Mood.Evening, 1.4f, mum,
                Thing("charger", Charger, -60, 380, new Instead { of = mum }, Friend("mum", left, Pose.Phone, 1.2f).Feels(Feeling.Happy), Pic("⚡", -330, 230, 260).Comes(.1f)),
                Thing("guidebook", Guidebook, 350, 380),
                Thing("sun hat", SunHat, 760, 380)),
                "Drink, little phone!"),
            new("Rabbit wants to say hello to the fish. What's she going to need?", "snorkel", View(Place.River, Mood.Day, 1.3f, rabbit,
                Thing("snorkel", Snorkel, -740, 380, new Instead { of = rabbit }, Friend("rabbit", right, Pose.Wave, 1.2f).Behind(Pic(Snorkel, 0, 0, 0), .02f, .8f), Friend("🐟", -640, Pose.Jump, 1.2f)),
                Thing("flip-flops", FlipFlops, -320, 380),
                Thing("sun hat", SunHat, 110, 380)),
                "Hello, fish! Is that your nose?"),
            new("Chocolate on every tooth! What's Fox going to need?", "toothbrush", View(Place.Kitchen, Mood.Night, 1.3f, fox,
                Thing("soap", "🧼", -60, 380),
                Thing("toothbrush", Toothbrush, 350, 380, new Instead { of = fox }, Friend("fox", left, Pose.BrushTeeth, 1.35f), Pic("🫧", -300, 260, 300).Comes(.2f)),
                Thing("towel", "towel", 760, 380)).Bare(),
                "Up and down, up and down."),
            new("The sun is in Panda's eyes. What's he going to need?", "sun hat", View(Place.Island, Mood.Day, 1.3f, panda,
                Thing("flip-flops", FlipFlops, -740, 380),
                Thing("sun hat", SunHat, -320, 380, new Instead { of = panda }, Friend("panda", right, Pose.Cheer, 1.35f, wears: SunHat)),
                Thing("snorkel", Snorkel, 110, 380)),
                "It has room for two ears.")));
    }
}

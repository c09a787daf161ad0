/*
 * Asks eight questions, each on a page of its own with one friend in need and three things beside
 * them. Thing makes a named spot for each object, and V4 puts them together into questions. The
 * answer in a question must be spelled like the name of one spot on its page, and that spot alone
 * carries the pieces that show the happy end. Those pieces begin with an Instead that points at
 * the friend, who is then swapped for a new figure in the same place.
 */
namespace Kestova.Camps;

// Before the taxi comes, everybody still needs something. It lies beside them, among other things.
public sealed partial class C10_L03
{
    /// <summary>
    /// The spot and its picture share centre and width, so the whole object can be picked. With
    /// nothing in found it makes a plain spot, which is how the wrong things are written; otherwise
    /// the pieces go along as its last argument. Things stand 380 or 400 apart and are 330 wide,
    /// which leaves at least 50 between them.
    /// </summary>
    static Node Thing(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Spot(name, x, -210, 330, 340, Pic(look, x, -210, 330)) : Spot(name, x, -210, 330, 340, Pic(look, x, -210, 330), found);

    public Node V4()
    {
        // The friend and the figure that takes their place both stand here, so the swap doesn't
        // make them jump. It also keeps them clear of the first thing, whose left edge is at -185
        // or further right.
        const float who = -560;
        // These are locals because each is needed twice: once on the page and once as the of in
        // Instead, which has to name that very node and not a lookalike.
        Node mei = Friend("mei", who, Pose.Carry, 1.1f, holds: "👕"), jun = Friend("jun", who, Pose.Head, 1.1f).Feels(Feeling.Worried), dad = Friend("dad", who, Pose.Hold, 1, holds: "🗺️"),
            pip = Friend("pip", who, Pose.Jump, 1.25f).Feels(Feeling.Worried), mum = Friend("mum", who, Pose.Hold, 1, holds: "🪫"), rabbit = Friend("rabbit", who, Pose.Point, 1.05f),
            fox = Friend("fox", who, Pose.Eat, 1.1f, holds: "🍫"), panda = Friend("panda", who, Pose.Ears, 1.05f);
        // The right thing changes its place from page to page, so position gives no hint. Mei's
        // ten shirts use i % 5, each pastel twice, and land in a stack: x sways between 370, 396
        // and 422, y climbs by 50 from -60 to 390, and each sets off .12 after the one before, the
        // last at 1.18.
        return By(new C10_L03_V4(), () => AskOnPages(Place.Street, "grandma",
            new("Shirts, socks and an open suitcase. What's Mei going to do?", "pack", Page(Place.Bedroom, mei,
                Thing("swim", "🤿", -20),
                Thing("pack", Open, 380, new Instead { of = mei }, Friend("mei", who, Pose.Throw, 1.1f), Pic(Open, 380, -150, 460),
                    AsOne(Enumerable.Range(0, 10).Select(i => Pic(Dyed("👕", Scenic.Pastels[i % 5]), -300, 100, 230).Floating().Moves(370 + i % 3 * 26, -60 + i * 50, .1f + i * .12f, .4f)))),
                Thing("sleep", "🛏️", 780)),
                "One T-shirt, two T-shirts, ten T-shirts …"),
            new("Jun is at school, and his bag is at home. What did Jun forget?", "forget", Page(Place.Classroom, jun,
                Thing("forget", BagAtHome, 0, new Instead { of = jun }, Friend("grandma", 60, Pose.Run, 1), Friend("jun", who, Pose.Carry, 1.1f, holds: "🎒")),
                Thing("eat", "🍎", 400),
                Thing("draw", "🖍️", 780)),
                "He forgot his bag. Grandma runs fast!"),
            new("An old map, a new town. What's Dad going to need?", "guidebook", Page(Place.Street, dad,
                Thing("toothbrush", "🪥", 0),
                Thing("sun hat", "👒", 400),
                Thing("guidebook", Guidebook, 780, new Instead { of = dad }, Friend("dad", who, Pose.Eat, 1, holds: "🍦").Feels(Feeling.Yummy), Pic(Guidebook, -240, -230, 260))),
                "Now he knows where the ice cream is."),
            new("The sand is hot. What are Pip's feet going to need?", "flip-flops", Page(Place.Beach, Pic("☀️", 700, 330, 330).Floating(), pip,
                Thing("charger", Charger, 0),
                Thing("flip-flops", FlipFlops, 400, new Instead { of = pip }, InFlipFlops(Friend("pip", who, Pose.Cheer, 1.25f), who, 1.25f)),
                Thing("guidebook", Guidebook, 780)),
                "Flip, flop, and no more ouch!"),
            new("The phone says: one per cent! What's Mum looking for?", "charger", Page(Place.Airport, mum,
                Thing("charger", Charger, 0, new Instead { of = mum }, Friend("mum", who, Pose.Phone, 1).Feels(Feeling.Happy), Pic("⚡", -360, 230, 230).Comes(.1f)),
                Thing("snorkel", "🤿", 400),
                Thing("flip-flops", FlipFlops, 780)),
                "Drink, little phone!"),
            new("Blue water, and fish under it. Take this with you!", "snorkel", Page(Place.River, rabbit,
                Thing("toothbrush", "🪥", 0),
                Thing("charger", Charger, 400),
                Thing("snorkel", "🤿", 780, new Instead { of = rabbit }, Friend("rabbit", who, Pose.Wave, 1.05f).Behind(Pic("🤿", 0, 0, 0), .02f, .8f), Friend("🐟", -200, Pose.Jump, .8f))),
                "Hello, fish! Is that your nose?"),
            new("Chocolate on every tooth! What's Fox going to need?", "toothbrush", Page(Place.Bathroom, fox,
                Thing("sun hat", "👒", 0),
                Thing("toothbrush", "🪥", 400, new Instead { of = fox }, Friend("fox", who, Pose.BrushTeeth, 1.1f), Pic("🫧", -330, 260, 230).Comes(.2f)),
                Thing("snorkel", "🤿", 780)),
                "Up and down, up and down."),
            new("The sun is big, and Panda's ears are red.", "sun hat", Page(Place.Beach, Pic("☀️", 60, 330, 380).Floating(), panda,
                Thing("sun hat", "👒", 0, new Instead { of = panda }, Friend("panda", who, Pose.Cheer, 1.05f, wears: "👒")),
                Thing("flip-flops", FlipFlops, 400),
                Thing("charger", Charger, 780)),
                "It has room for two ears.")));
    }
}

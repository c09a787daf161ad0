/*
 * Builds a game with five animals on four stages: a farm, a bathroom, a circus and a bedroom. The
 * animals are made once, and what differs goes by the number of the stage: five seats, one node
 * behind them, one before them and one way to react. The lists of the part are filled first, then
 * SetUp is called, and then Scene stacks everything from back to front.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Hide and seek, a bath, a tower, and five in one bed.
public sealed partial class C1_L12
{
    public Node V2()
    {
        var part = new C1_L12_V2();
        Tell(part,
            "Where is the white dog?", "Where is the black cat?", "Where is the grey horse?", "Where is the brown cow?", "Where is the pink pig?",
            "Moo! I'm big and brown.",
            "Woof! I'm white like snow.",
            "Oink! I'm pink, and I like mud.",
            "I'm grey, and I run fast.",
            "Meow! I'm black like the night.",
            "I see a white dog and a grey horse.",
            "I see a black cat and a brown cow.",
            "I see a white dog and a pink pig.",
            "I see a pink pig and a grey horse.",
            "I see a black cat and a pink pig.", "I see a grey horse and a brown cow.", "I see a pink pig and a brown cow.", "I see a black cat and a white dog.");
        // An animal is built at 0, 0 because its places and sizes are in seats. It holds the
        // waiting picture, a pair of stars and the laughing figures, whose Instead takes the
        // waiting picture away. The children of "ways" keep the order of the stages: Hiding,
        // Bathing, Jumps, InBed.
        part.itemsList = [.. names.Select((name, i) =>
        {
            var waits = Pic($"{figures[i]} sits", 0, 0, 400).Floating();
            return Group(name, 0, 0, 270, 310,
                new Shape { Color = Color.Clear },
                waits,
                Later(AsOne(new PopUp(), Pic("⭐", -130, 130, 90), Pic("⭐", 130, 130, 90))),
                Later("laughs", AsOne(new Instead { of = waits }, new PopUp(), Named("ways", AsOne(Hiding(i), Bathing(i), Jumps(i, 50), InBed(i)))))).Calls(part.ClickItem, i);
        })];
        // Cat, dog, pig, horse and cow: where they are, and how large.
        part.seats =
        [
            new(-690, 190, 340), new(745, -50, 420), new(-390, -90, 430), new(0, 50, 570), new(390, 60, 590),
            new(-345, 0, 470), new(345, 0, 480), new(690, 0, 490), new(0, 20, 570), new(-690, 20, 570),
            new(0, 355, 370), new(150, 130, 440), new(-150, 130, 440), new(220, -130, 540), new(-220, -130, 540),
            new(350, 20, 500), new(-350, 20, 510), new(0, 20, 510), new(-690, 50, 590), new(690, 50, 590),
        ];
        // The stages have the same order here, in before and in the rows of seats. The cow in the
        // circus has seat 2 * 5 + 4 = 14, at -220, -130.
        part.behind =
        [
            Page(Place.Farm, Pic("🌳", -690, 40, 800)),
            Page(new Backdrop(Place.Bathroom) { Without = Furnishing.All }),
            Page(Place.Circus),
            Page(new Backdrop(Place.Bedroom, Mood.Night) { Without = Furnishing.All }, Plank(0, -20, 1800, 420)),
        ];
        // Nothing stands in front in the circus, but its empty node keeps the duvet at index 3,
        // where the bedroom is.
        part.before =
        [
            AsOne(Pic("scenery/bush", -400, -230, 460), Pic("scenery/white fence", 0, -180, 560), Pic("🌻", 250, -190, 330), Pic("🌻", 530, -210, 290), Pic("🧺", 745, -300, 330)),
            AsOne(Pic("scenery/long bath front", 0, -240, 1850), Pic("🫧", -170, -50, 230).Floating(), Pic("🫧", 520, -50, 230).Floating()),
            AsOne(),
            Duvet(0, -270, 1840, 400, Color.Blue),
        ];
        part.SetUp();
        // One drawing order serves all four stages: horse, cow, dog, pig and last the cat, which
        // therefore lies on top of the others.
        return Scene(part, [.. part.behind, .. BackToFront(part.itemsList), .. part.before, part.wrongSign = WrongSign(170)]);

        static Node Jumps(int i, float y) => Pic($"{figures[i]} jumps", 0, y, 460).Floating();

        // The things come after the figure, so a hat or a duck lies over its head and not behind
        // it.
        static Node Laughs(int i, params IEnumerable<Node> with) => AsOne([Pic($"{figures[i]} laughs", 0, 20, 440).Floating(), .. with.Select(thing => thing.Floating())]);

        // Out of the tree and over the bush, or with something on their heads.
        static Node Hiding(int i) => i switch
        {
            Cat => Jumps(i, 0).Moves(230, -130, .2f, .5f),
            Pig => Jumps(i, 60).Moves(0, 210, .1f, .3f).Moves(0, 60, .6f, .3f),
            Horse => Jumps(i, 60).Moves(0, 120, .1f, .3f).Moves(0, 60, .7f, .3f),
            Dog => Laughs(i, Pic("🧺", 0, 168, 230).Turned(180)),
            _ => Laughs(i, Pic("🌻", 10, 195, 190)),
        };

        // Moves names the position to reach, not a distance: the cat starts at 90 and ends at 330.
        // The pig and the bubble drawn over it are one node and rise together. The dog is the case
        // that is left over.
        static Node Bathing(int i) => i switch
        {
            Cow => AsOne(Pic("splash", 0, 70, 620).Floating(), Laughs(i)).Wobbles(9, .2f),
            Cat => Jumps(i, 90).Moves(0, 330, .1f, .4f),
            Pig => AsOne(Laughs(i), Oval(0, 20, 430, 430, "#BFE6FF70", "#F3B6FF70"), Gleam(new(430, 430), .8f, 22).At(0, 20)).Moves(0, 210, .3f, 1),
            Horse => Laughs(i, Pic("rubber-duck", -10, 230, 190)),
            _ => Laughs(i, Pic("heap of foam", 0, 140, 270)),
        };

        // A feather starts lower the further it is from the middle, and drifts outwards as it
        // falls: with x = 100 it would go from (100, 280) to (160, 60). The cat's second move
        // brings it back to where it started.
        static Node InBed(int i) => i switch
        {
            Cat => Jumps(i, 100).Moves(110, 240, .1f, .3f).Moves(0, 100, .5f, .3f),
            Dog => Laughs(i, [Pic("pillow", 0, 175, 250), .. SideBySide(4, 110).Select(x => Pic("white feather", x, 330 - Math.Abs(x) * .5f, 110).Moves(x * 1.6f, 60, .1f, 1.5f))]),
            Pig => Laughs(i, Pic("🧸", 0, 220, 220)),
            Horse => Laughs(i, Pic("pillow", 0, 185, 220)),
            _ => Laughs(i, Pic("⏰", 0, 192, 170).Wobbles(14, .1f).Wobbles(14, .6f)),
        };

        // Whoever stands behind is drawn first.
        static IEnumerable<Node> BackToFront(Node[] herd) => new[] { 3, 4, 1, 2, 0 }.Select(i => herd[i]);
    }
}

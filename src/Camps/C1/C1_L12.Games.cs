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
        part.itemsList = [.. names.Select((name, i) =>
        {
            var waits = Pic($"{figures[i]} sits", 0, 0, 400).Floating();
            return Group(name, 0, 0, 270, 310,
                new Shape { Color = Color.Clear },
                waits,
                Later(AsOne(new PopUp(), Pic("⭐", -130, 130, 90), Pic("⭐", 130, 130, 90))),
                Later("laughs", AsOne(new Instead { of = waits }, new PopUp(), Named("ways", AsOne(
                    Pic($"{figures[i]} laughs", 0, 20, 440).Floating(),
                    AsOne(Pic($"{figures[i]} laughs", 0, 20, 440).Floating(), Pic("heap of foam", 0, 140, 270).Floating()),
                    Pic($"{figures[i]} jumps", 0, 50, 460).Floating(),
                    AsOne(Pic($"{figures[i]} laughs", 0, 20, 440).Floating(), Pic("pillow", 0, 165, 270).Floating())))))).Calls(part.ClickItem, i);
        })];
        // Cat, dog, pig, horse and cow: where they are, and how large.
        part.seats =
        [
            new(-690, 190, 340), new(745, -50, 420), new(-390, -90, 430), new(0, 50, 570), new(390, 60, 590),
            new(-345, 0, 470), new(345, 0, 480), new(690, 0, 490), new(0, 20, 570), new(-690, 20, 570),
            new(0, 355, 370), new(150, 130, 440), new(-150, 130, 440), new(220, -130, 540), new(-220, -130, 540),
            new(350, 20, 500), new(-350, 20, 510), new(0, 20, 510), new(-690, 50, 590), new(690, 50, 590),
        ];
        part.behind =
        [
            Page(Place.Farm, Pic("🌳", -690, 40, 800)),
            Page(new Backdrop(Place.Bathroom) { Without = Furnishing.All }),
            Page(Place.Circus),
            Page(new Backdrop(Place.Bedroom, Mood.Night) { Without = Furnishing.All }, Plank(0, -20, 1800, 420)),
        ];
        part.before =
        [
            AsOne(Pic("scenery/bush", -400, -230, 460), Pic("scenery/white fence", 0, -180, 560), Pic("🌻", 250, -190, 330), Pic("🌻", 530, -210, 290), Pic("🧺", 745, -300, 330)),
            AsOne(Pic("scenery/long bath front", 0, -240, 1850), Pic("🫧", -170, -50, 230).Floating(), Pic("🫧", 520, -50, 230).Floating()),
            AsOne(),
            Duvet(0, -270, 1840, 400, Color.Blue),
        ];
        part.SetUp();
        return Scene(part, [.. part.behind, .. BackToFront(part.itemsList), .. part.before, part.wrongSign = WrongSign(170)]);

        // Whoever stands behind is drawn first.
        static IEnumerable<Node> BackToFront(Node[] herd) => new[] { 3, 4, 1, 2, 0 }.Select(i => herd[i]);
    }
}

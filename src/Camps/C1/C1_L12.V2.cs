/*
 * Builds the hide-and-seek scene, in which five animals play six games. Each animal is made once
 * and holds six ways of hiding and six of laughing, in the order of the games; behind, before and
 * the rows of seats follow the same order. C1_L12_V2 works out the game from sectionNo, and its
 * SetUp shows the matching child everywhere and moves the animals to their seats. Clicks go to
 * ClickItem, which shows a right animal's mark and laugh. Another game needs an entry in all these
 * lists.
 */
namespace Kestova.Camps;

// Hide and seek on the farm, in the foam, in the rain, behind the washing, in bed and in magic hats: only ears and tails look out.
public sealed partial class C1_L12
{
    public Node V2()
    {
        var part = new C1_L12_V2();
        // Eighteen lines, in step with the eighteen answers in C1_L12_V2. The sixth has sectionNo
        // 5: its answer is 4, the cow, and its game 5 / 5 = 1, the foam. From the eleventh on, two
        // animals are asked for and a game lasts two lines: sectionNo 12 gives 12 / 2 - 3 = 3, the
        // washing.
        Tell(part,
            "Where is the white dog?", "Where is the black cat?", "Where is the grey horse?", "Where is the brown cow?", "Where is the pink pig?",
            "<by=🐄>Moo! I'm big and brown.",
            "<by=🐶>Woof! I'm as white as snow.",
            "<by=🐷>Oink! I'm pink, and I like mud.",
            "<by=🐴>I'm grey, and I run fast.",
            "<by=🐱>Meow! I'm as black as the night.",
            "I see a white dog and a grey horse.",
            "I see a black cat and a brown cow.",
            "I see a white dog and a pink pig.",
            "I see a pink pig and a grey horse.",
            "I see a black cat and a pink pig.", "I see a grey horse and a brown cow.", "I see a pink pig and a brown cow.", "I see a black cat and a white dog.");
        part.itemsList = [.. names.Select((name, i) =>
        {
            var waits = AsOne(Sits(i), InTheFoam(i), UnderAnUmbrella(i), BehindASheet(i), Sits(i), InAHat(i));
            // The order counts: the part takes child 0 as the hiding place and child 1 as the
            // mark, but finds the laugh by its name. The clear shape is not a child.
            return Group(name, 0, 0, 270, 310,
                new Shape { Color = Color.Clear },
                waits,
                Later(AsOne(new PopUp(), Pic("⭐", -130, 130, 90), Pic("⭐", 130, 130, 90))),
                Later("laughs", AsOne(new Instead { of = waits }, new PopUp(), Named("ways", AsOne(Hiding(i), Bathing(i), InTheRain(i), Drying(i), InBed(i), Conjured(i)))))).Calls(part.ClickItem, i);
        })];
        // Cat, dog, pig, horse and cow: where they are, and how large.
        part.seats =
        [
            new(-690, 190, 340), new(745, -50, 420), new(-390, -90, 430), new(0, 50, 570), new(390, 60, 590),
            new(-345, 0, 470), new(345, 0, 480), new(690, 0, 490), new(0, 20, 570), new(-690, 20, 570),
            new(-390, -170, 460), new(390, -170, 460), new(0, -190, 460), new(-740, -110, 500), new(740, -110, 500),
            new(385, -80, 520), new(-385, -80, 520), new(0, -80, 520), new(-750, -70, 540), new(750, -70, 540),
            new(350, -50, 500), new(-350, -50, 510), new(0, -50, 510), new(-690, -30, 590), new(690, -30, 590),
            new(-390, -40, 480), new(390, -40, 480), new(0, -90, 480), new(-750, -50, 520), new(750, -50, 520),
        ];
        // The cord has to meet the sheets. A sheet's upper edge is 80 above its animal's middle,
        // so in the cat's seat, at y -80 and zoom 520 / 400 = 1.3, it hangs at 80 * 1.3 - 80 = 24,
        // where the cord is at 25. Whoever moves those seats must move the cord.
        part.behind =
        [
            Page(Place.Farm, Pic("🌳", -690, 40, 800)),
            Page(new Backdrop(Place.Bathroom) { Without = Furnishing.All }, Pic("🫧", -190, 240, 230), Pic("🫧", 520, 270, 230)),
            Page(Place.Street, Mood.Rain),
            Page(Place.Garden, Mood.Evening, Cord("#FFF3DC", 12, new(-1000, 55), new(-385, 25), new(0, 22), new(385, 25), new(1000, 55))),
            Page(new Backdrop(Place.Bedroom, Mood.Night) { Without = Furnishing.All }, Plank(0, -20, 1800, 420)),
            Page(Place.Circus, Spotlight(0)),
        ];
        // Games with nothing in front keep an empty entry, because ShowOnly goes by position.
        // Without them the duvet would turn up in game 2, in the rain.
        part.before =
        [
            AsOne(Pic("scenery/bush", -400, -230, 460), Pic("scenery/white fence", 0, -180, 560), Pic("🌻", 250, -190, 330), Pic("🌻", 530, -210, 290), Pic("🧺", 745, -300, 330)),
            Pic("scenery/long bath front", 0, -240, 1850),
            AsOne(),
            AsOne(),
            Duvet(0, -270, 1840, 400, Color.Blue),
            AsOne(),
        ];
        // Init waits 1.5 seconds before the first section calls this, and until then the animals
        // would all sit at 0, 0. It needs the four lists above to be filled.
        part.SetUp();
        // Only the drawing order is changed here. itemsList keeps its own, since clicks, answers
        // and seats count by it.
        return Scene(part, [.. part.behind, .. BackToFront(part.itemsList), .. part.before, part.wrongSign = WrongSign(170)]);

        // SetUp divides a seat's third number by this 400, so that number is the size of the
        // sitting animal on the screen. Change both together.
        static Node Sits(int i) => Pic($"{figures[i]} sits", 0, 0, 400);

        static Node Jumps(int i, float y) => Pic($"{figures[i]} jumps", 0, y, 460);

        static Node Laughs(int i, params IEnumerable<Node> with) => AsOne([Pic($"{figures[i]} laughs", 0, 20, 440), .. with]);

        // Eyes look out, too.
        static Node LooksOut(int i) => Pic($"{figures[i]} sits", 0, i switch { Dog => 75, Pig => 40, _ => 0 }, 400);

        // The foam comes after the animal, so it covers the lower part; LooksOut lifts dog and pig
        // until their eyes show.
        static Node InTheFoam(int i) => AsOne(LooksOut(i), Pic("heap of foam", 0, -80, 330));

        static Node UnderAnUmbrella(int i) => AsOne(Pic("☂️", 20, 150, 470), Sits(i));

        static Node BehindASheet(int i) => AsOne(Sits(i), Sheet(0, -20));

        static Node Sheet(float x, float y) => Named("sheet", AsOne(Box(x, y, 225, 200, 14, "#FFFFFF", "#BFD8FF"), Box(x, y - 70, 225, 16, 0, "#8CB8F5"), Box(x - 80, y + 96, 14, 44, 6, "#F2B04A"), Box(x + 80, y + 96, 14, 44, 6, "#F2B04A")));

        static Node InAHat(int i) => AsOne(LooksOut(i), Hat(0, -140));

        static Node Hat(float x, float y) => Pic("🎩", x, y, 340).Turned(180);

        // Out of the tree and over the bush, or with something on their heads.
        static Node Hiding(int i) => i switch
        {
            Cat => Jumps(i, 0).Moves(230, -130, .2f, .5f),
            Pig => Jumps(i, 60).Moves(0, 210, .1f, .3f).Moves(0, 60, .6f, .3f),
            Horse => Jumps(i, 60).Moves(0, 120, .1f, .3f).Moves(0, 60, .7f, .3f),
            Dog => Laughs(i, Pic("🧺", 0, 168, 230).Turned(180)),
            _ => AsOne(Pic("brown cow laughs", 0, 20, 440), Pic("🌻", -70, 45, 150).Turned(50)).Wobbles(9, .2f).Wobbles(9, .7f),
        };

        // Moves on the whole group takes the bubble along with the pig. The last case is the dog.
        static Node Bathing(int i) => i switch
        {
            Cow => AsOne(Pic("splash", 0, 70, 620), Laughs(i)).Wobbles(9, .2f),
            Cat => Jumps(i, 90).Moves(0, 280, .1f, .4f),
            Pig => AsOne(Laughs(i), Oval(0, 20, 430, 430, "#BFE6FF70", "#F3B6FF70"), Gleam(new(430, 430), .8f, 22).At(0, 20)).Moves(0, 210, .3f, 1),
            Horse => AsOne(Pic("splash", -60, -60, 420), Jumps(i, 90)).Moves(0, -20, .1f, .4f),
            _ => Laughs(i, Pic("heap of foam", 0, 140, 270)),
        };

        // The dog sails in his, the horse flies with hers.
        static Node InTheRain(int i) => i switch
        {
            Dog => AsOne(Laughs(i).At(-95, 90), Pic("☂️", 0, -90, 520).Turned(180)).Wobbles(8, .2f),
            Horse => AsOne(Pic("☂️", 20, 190, 450), Jumps(i, 0)).Moves(60, 70, .1f, .8f),
            Cat => AsOne(Pic("☂️", 0, -60, 460).Turned(180), Jumps(i, 230)),
            _ => AsOne(Pic("splash", 0, -110, 620), Jumps(i, 120)),
        };

        // It matters what Moves is called on: the dog's whole group flies, sheet included, while
        // for cat, horse and cow only the animal leaps and the sheet stays on the cord.
        static Node Drying(int i) => i switch
        {
            Pig => AsOne(Sheet(0, -20), Pic("pig laughs", 0, 60, 440).Turned(180)).Wobbles(10, .2f),
            // He flies with his like a hero.
            Dog => AsOne(Sheet(90, 175).Turned(-24), Jumps(i, 190)).Moves(30, 20, .1f, .4f),
            _ => AsOne(Sheet(0, -20), Jumps(i, 130).Moves(90, 150, .1f, .4f)),
        };

        // ClickItem hides the laugh 1.8 seconds after the answer, so nothing here should take
        // longer. The feathers spread as they fall: one at x 100 goes from 100, 280 to 160, 60.
        static Node InBed(int i) => i switch
        {
            Cat => Jumps(i, 100).Moves(110, 240, .1f, .3f).Moves(0, 100, .5f, .3f),
            Dog => Laughs(i, [Pic("pillow", 0, 175, 250), .. SideBySide(4, 110).Select(x => Pic("white feather", x, 330 - Math.Abs(x) * .5f, 110).Moves(x * 1.6f, 60, .1f, 1.5f))]),
            Pig => Laughs(i, Pic("🧸", 0, 220, 220)),
            Horse => Laughs(i, Pic("pillow", 0, 185, 220)),
            _ => Laughs(i, Pic("⏰", 0, 192, 170).Wobbles(14, .1f).Wobbles(14, .6f)),
        };

        static Node Conjured(int i) => i switch
        {
            Cow => AsOne(Jumps(i, 190), Hat(0, -140), Pic("🐇", -10, 60, 170)),
            _ => AsOne(Jumps(i, 190), Hat(0, -140), Pic("✨", 150, 100, 190)),
        };

        // Whoever stands behind is drawn first.
        static IEnumerable<Node> BackToFront(Node[] herd) => new[] { 3, 4, 1, 2, 0 }.Select(i => herd[i]);
    }
}

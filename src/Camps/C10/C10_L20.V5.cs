/*
 * Has a sandwich built for Fox in six steps and then shows it flying away. V5 makes six pages with
 * its local function Builds and a last one without an answer, hands them to AskOnPages, and only
 * then changes the sound of the last problem and adds two groups to the scene. Page n redraws
 * layers 0 to n-1 and drops the next one when the right thing is found. The pieces are placed
 * around Lunch and go through Beside, which keeps them fitting on one another.
 */
using static Kestova.Camps.Worktops;

namespace Kestova.Camps;

// Fox builds the highest sandwich in the shop.
public sealed partial class C10_L20
{
    /// <summary>Where the sandwich grows, before it stands beside Fox.</summary>
    const float Lunch = -440;

    /// <summary>A round layer of the sandwich, seen a little from above. None lies quite straight.</summary>
    static Node Layer(int number)
    {
        const float wide = 640;
        // Even layers lie 16 to the left of Lunch and odd ones 16 to the right, each 82 higher
        // than the one before: layer 0 is at (-456, -150), layer 1 at (-424, -68), layer 4 at
        // (-456, 178).
        var (x, y) = (Lunch + (number % 2 * 2 - 1) * 16, -150 + number * 82f);
        // Callers pass 0 to 4, and a larger number would also get the last case. That one is drawn
        // as a path, where y runs downwards, so y is negated: for layer 4 it reaches from 118 up
        // to 313.
        return number switch
        {
            0 => AsOne(Disc(wide, 120, "#FBE6BF", "#C98945")),
            1 => AsOne([.. SideBySide(7, 98).Select((at, i) => Oval(x + at, y - 18 + i % 2 * 14, 150, 96, "#A5E070", "#57A83A")), Oval(x, y + 16, wide, 110, "#B4E884", "#7CC653")]),
            2 => AsOne([.. Disc(wide - 20, 84, "#FFE27A", "#F0AE2C"), .. SideBySide(4, 140).Select(at => Oval(x + at, y - 16, 66, 46, "#E09A1C", "#F3BC44"))]),
            3 => AsOne([.. Disc(wide, 60, Color.White, "#DDE2EE"), .. SideBySide(3, 185).Select(at => Oval(x + at, y + 34, 160, 100, "#FFC94A", "#F39A1E"))]),
            _ => AsOne([Cut($"M {x - 330} {-y + 60} Q {x - 330} {-y - 130} {x} {-y - 135} Q {x + 330} {-y - 130} {x + 330} {-y + 60} Z", 40, "#F4C583", "#C98945"),
                .. SideBySide(5, 105).Select((at, i) => Oval(x + at, y + 45 + i % 2 * 34, 34, 22, "#FFF3D6")), Pic("🍦", x, y + 235, 290)]),
        };

        // Takes x and y from the layer around it, so it can't be static. The top lies .36 of the
        // height above the middle, which is 43 for the bread's 120.
        Node[] Disc(float wide, float high, Color top, Color side) => [Box(x, y, wide, high, high * .5f, side.Lighter(.15f), side), Oval(x, y + high * .36f, wide * .985f, 90, top, top.Darker(.06f))];
    }

    /// <summary>
    /// Scales first and shifts then, so x becomes .85x + 79 and Lunch lands at -295. A piece of the
    /// sandwich added without this call would lie away from the others.
    /// </summary>
    static Node Beside(params IEnumerable<IPiece?> sandwich) => AsOne(sandwich).Sized(.85f).At(79, -79);

    /// <summary>The rocket on the finished sandwich. Its button is very near.</summary>
    static Node Fastened() => Pic("🚀", Lunch - 260, -10, 400).Turned(45);

    /// <summary>Somebody lives in a drawer and hears everything that falls on the table.</summary>
    static Node[] Drawer(float up) =>
    [
        Flat("inside", 0, 0, 590, 400, "#5B3B26", 40),
        Pic(Role.Of("mouse").Head, 0, up, 400),
        Flat("front", 0, -150, 590, 190, "#E3B07E", 40),
        Pill("knob", 0, -140, 80, 60, "#8A5A36"),
    ];

    /// <summary>A slice of cheese that stands on the sandwich, and who looks through its largest hole.</summary>
    static Node Peeps() => AsOne(
    [
        Oval(Lunch + 40, 205, 560, 520, "#FFE27A", "#F5B532").Edged(14, "#E09A1C"),
        Oval(Lunch + 40, 195, 350, 330, "#7A4A1E", "#A86A24"),
        Pic(Role.Of("mouse").Head, Lunch + 40, 195, 350),
        .. new[] { (-215, 90, 60), (-150, 215, 76), (165, 210, 64), (225, 100, 50), (190, -130, 80), (-180, -140, 66) }.Select(hole => Oval(Lunch + 40 + hole.Item1, 205 + hole.Item2 * .8f, hole.Item3, hole.Item3 * .9f, "#E09A1C", "#F3BC44")),
    ]);

    /// <summary>
    /// listens must exist before the pages, because page 2 refers to this very node in an Instead,
    /// while the node itself joins the scene only at the end.
    /// </summary>
    public Node V5()
    {
        // Mouse is either in her drawer or behind the cheese.
        Node listens = Pic("drawer 1", -800, -395, 330, new CharAnim { charSprites = ["drawer 2", "drawer 1"], anim_interval = .2f });
        (string, Sprite) bread = ("bread", "🍞"), lettuce = ("lettuce", "🥬"), cheese = ("cheese", "🧀"), eggs = ("eggs", TwelveEggs), ice = ("ice cream", "🍦"), rocket = ("toy rocket", "🚀"), trolley = ("trolley", "🛒"), sock = ("sock", "🧦");
        // The answer is compared with the names of the three things, so it must equal one of them,
        // or none would carry the falling layer.
        QuestionPage[] pages =
        [
            Builds(0, "I'm making a sandwich. What's at the bottom?", "bread", "A bed for everything.", lettuce, bread, cheese),
            Builds(1, "Something fresh and green on top!", "lettuce", "It tickles the bread.", lettuce, eggs, cheese),
            Builds(2, "Now something from the dairy shelf, with holes.", "cheese", "Mouse is looking through it.", bread, ice, cheese),
            Builds(3, "Twelve in a box, and a hen laid them all.", "eggs", "Slowly … slowly … good.", cheese, eggs, bread),
            Builds(4, "On the very top: something frozen and sweet!", "ice cream", "Don't breathe!", ice, cheese, eggs),
            Builds(5, "Five, four, three, two, one! What did I buy for fun?", "toy rocket", "I only pressed one button.", trolley, sock, rocket),
            new("My lunch! Come back!", "", View(Place.Garden, 1.25f, 0, 60,
            [
                Friend("fox", -700, Pose.Shout, 1.25f, Behind + 50).Feels(Feeling.Surprised),
                Worktop("#D9A06B").At(0, -50),
                Beside([Oval(Lunch, -208, 840, 90, Color.White, "#D3DCEA"), .. SideBySide(5, 110).Select((x, i) => Pill("crumb", x + Lunch, -186 + i % 2 * 4, 34 + i % 3 * 10, 26, "#D59A55"))]),
            ])),
        ];
        var part = new C10_L20_V5 { obj = [.. pages.Select(page => page.Page)] };
        var scene = By(part, () => AskOnPages(Place.Party, "fox", pages));
        // problems is filled while AskOnPages runs, so this can't move up. The last problem
        // belongs to the last page, hence ^1 on both sides.
        part.problems[^1]._questionAudio = Spoken(pages[^1].Line, "fox surprised");
        scene.Add(Later("table", AsOne(listens)));
        // Layers, flame and rocket repeat what the sixth page ends with, so the flight begins from
        // the same picture.
        scene.Add(Later("rocket",
            Group("flies", 0, 0, 0, 0,
                Beside([.. Enumerable.Range(0, 5).Select(Layer), Pic("🔥", Lunch - 260, -300, 230), Fastened(),
                    Friend("mouse", Lunch - 60, Pose.Cheer, 1.1f, 125).Meant()])).Grows(.7f, .2f, 2).Moves(640, 190, .2f, 2).Sounds("fx:whoosh", .2f)));
        return scene;

        static Node Lie(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found)
        {
            // The lower edge stays at -260 whatever the size is: 350 / 2 - 260 = -85, and -85 -
            // 175 = -260.
            const float size = 350, y = size / 2 - 260;
            return Spot(name, x, y, size, size, Pic(look, x, y, size), found);
        }

        // number % 3 sets the zoom (1.25, 1.5 or 1.75) and the shift: 0 on pages 0 and 3, then
        // -200 on page 1, 260 on page 2, 130 on page 4 and -400 on page 5. Page 2 drops Peeps, but
        // later pages show Layer(2) in its place. The falling group ends at (0, 0) because its
        // pieces already carry their final coordinates.
        QuestionPage Builds(int number, string line, string answer, string reply, params IReadOnlyList<(string Name, Sprite Look)> three)
        {
            Node fox = Friend("fox", number == 5 ? -800 : -775, Pose.Think, 1.15f, Behind + 80);
            // It is morning when he begins, and night when the ice cream comes.
            return new(line, answer, View(new(number == 5 ? Place.Garden : Place.Kitchen, number is 2 or 3 ? Mood.Evening : number == 4 ? Mood.Night : Mood.Day), 1.25f + number % 3 * .25f, number % 3 * (number % 2 == 0 ? 130 : -200), 60,
            [
                // The pot on the cooker puffs, where one sees it.
                number % 3 > 0 ? null : Group("steam", 760, 240, 0, 0, new C10_L20_V51(), Pic("smoke", 0, 0, 180)),
                fox,
                Worktop("#D9A06B").At(0, -50),
                Beside([Oval(Lunch, -208, 840, 90, Color.White, "#D3DCEA"), .. Enumerable.Range(0, number).Select(Layer)]),
                .. three.Zip([185f, 485, 785], (thing, x) => thing.Name == answer
                    ? Lie(thing.Name, thing.Look, x, number < 5
                        ? [Group("falls", 0, 300, 0, 0, Beside(number == 2 ? Peeps() : Layer(number))).Moves(0, 0, .1f, .4f), number == 2 ? AsOne(new Instead { of = listens }) : null]
                        : [Group("lands", 1500, 0, 0, 0, Beside(Fastened())).Moves(0, 0, .1f, .7f), Beside(Pic("🔥", Lunch - 260, -300, 230).Comes(1))])
                    : Lie(thing.Name, thing.Look, x)),
            ]), reply);
        }
    }
}

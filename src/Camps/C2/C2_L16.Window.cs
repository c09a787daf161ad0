/*
 * Paints seven views with landscape and figures as sprites, and builds V7, which shows them
 * through a window above a shelf of word cards. The views are registered when the module loads,
 * and V7 knows them just by name, so a name must read the same in both places. The table day in V7
 * is the one source of questions, replies and the views that go with them; the cards take the
 * order of Words instead.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A day goes by before the kitchen's window.
public sealed partial class C2_L16
{
    const float Outside = 2080;

    /// <summary>
    /// The runtime calls this by itself before the module's ordinary code runs. It must stay
    /// static, without parameters or result, or the compiler refuses it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheDay()
    {
        Seen("morning outside", new(Place.Farm, Mood.Evening), 1.4f, 0, 0, () =>
            [Pic("🌞", 330, 90, 560), Near("fence", -330, -170, 900), Friend("🐓", -330, Pose.Laugh, 1.1f, -110).Floating()]);
        Seen("noon outside", new(Place.SchoolYard), 1.1f, -250, 30, () =>
            [Pic("☀️", -560, 330, 260), Clock(12, 0, 440, 170, 430), Friend("jun", -180, Pose.Run, .85f, -170, wears: "🧢").Floating()]);
        Seen("Grandma outside", new(Place.Garden), 1.5f, 330, 60, () =>
            [Friend("grandma", 40, Pose.Hold, 1, -260, "🫓").Feels(Feeling.Happy), Near("roses", -620, -130, 560)]);
        Seen("night outside", new(Place.Forest, Mood.Night), 1.2f, 0, 0, () =>
            [Pic("🌕", 150, 130, 620), Near("bough", -420, -110, 1100).Lit(Moonlight), Friend("🦉", -420, Pose.Stand, .9f, -70).Floating()]);
        Seen("noodles outside", new(Place.Garden, Mood.Evening), 1.4f, -330, 60, () =>
            [Friend("mei", -420, Pose.Shrug, 1.1f, -270).Feels(Feeling.Hungry).Looks(8), Table(330, -350, 800, 260, "#F2647A"), Pic("🍜", 330, 130, 500)]);
        Seen("cat outside", new(Place.Garden, Mood.Evening), 2, 400, 60, () =>
            [Friend("🐈", 0, Pose.Stand, 1.75f, -200).Feels(Feeling.Hungry)]);
        // Belongs to no question: V7 appends it to the sprites after the six of day.
        Seen("Fox sleeps outside", new(Place.Garden, Mood.Night), 1.3f, 0, 60, () =>
            [Pic("🌙", 560, 300, 260), Friend("fox", 0, Pose.Lie, 1.3f, -180), Pic("tufts", 0, -170, 1300).Lit(Moonlight)]);
    }

    /// <summary>
    /// The landscape goes first, so the things stand in front of it. They come from a function, so
    /// each painting builds new nodes.
    /// </summary>
    static void Seen(string name, Backdrop place, float zoom, float x, float y, Func<IEnumerable<Node>> things) =>
        Sprite.Paint(name, 1280, () => Group("", 0, 0, World.Width, World.Width,
            [Landscape(new(place.Place, place.Mood), zoom, x, y), .. things()]));

    public Node V7()
    {
        (string Answer, Sprite Seen, string Line, string Reply)[] day =
        [
            ("breakfast", "morning outside", "The sun is coming up. It's time for …", "Yes! It's breakfast time."),
            ("lunch", "noon outside", "It's twelve o'clock. It's time for …", "Yes! It's lunchtime."),
            ("dumpling", "Grandma outside", "Grandma closes it with her hands. It's a …", "Yes! It's a nice little dumpling."),
            ("dinner", "night outside", "The moon is in the sky. It's time for …", "Yes! It's dinner time."),
            ("chopsticks", "noodles outside", "We have noodles! I eat them with …", "Yes! I eat with chopsticks."),
            ("bowl", "cat outside", "The cat is hungry, too. Where is her …", "Yes! The cat has a bowl."),
        ];
        var view = new Picture(day[0].Seen) { Touchable = false };
        // sprites and problems follow day, while cards and cardTransList follow Words, so each
        // pair matches by index: dinner is 3 in day but 2 in Words. First throws when a word has
        // no row in day.
        var part = new C2_L16_V7
        {
            img = view,
            sprites = [.. day.Select(d => d.Seen), "Fox sleeps outside"],
            cards = [.. Words.Select(w => day.First(d => d.Answer == w.Text)).Zip(Words, (d, w) => new Card
            {
                _identifier = w.Text,
                _sprite = w.Picture,
                _rightdescription = d.Reply,
                _rightaudio = Spoken(d.Reply),
            })],
            cardTransList = [.. Words.Zip(SideBySide(Words.Length, 275), (w, x) => CardNode(w.Text, 230, 230, x, -250))],
            problems = [.. day.Select(d => Ask(d.Line, d.Answer))],
        };
        // view and the cards are the very nodes that part holds, so part and page share them.
        // Outside is used for both sides because the painted views are square.
        return Scene(part,
        [
            Group("seen", 0, 0, Outside, Outside, view),
            Box(0, 480, 1960, 130, 0, "#FFE9B8", "#F7D08F"),
            Near("curtain", -800, 110, 1020),
            Near("curtain", 800, 110, 1020).Mirrored(),
            Plank(0, -430, 1960, 360),
            .. part.cardTransList,
        ]);
    }
}

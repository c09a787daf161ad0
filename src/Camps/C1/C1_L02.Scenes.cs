/*
 * Holds the lesson's cover and hosts, the lists that other parts count with, and the scenes of the
 * colouring picture and the bus quiz. Paint registers the small group pictures by name, and V8
 * puts them into the windows of a bus by the same names. Both scenes depend on order: the part
 * classes know items and questions only by their index, so a list here and its list of answers
 * there have to change together.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>One to five, girls and boys.</summary>
public sealed partial class C1_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One to five", "🔢");

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    // Those who look out of one window of a bus.
    [ModuleInitializer]
    internal static void Paint()
    {
        // A module initializer runs before other code of its assembly, so these names are known
        // when V8 turns the same strings into sprites.
        Sprite.Paint("one boy", 512, () => Crowd(("jun", 0, 0, 1.25f)));
        Sprite.Paint("two boys", 512, () => Crowd(("jun", -115, 0, .86f), ("👦🏽", 115, 0, .86f)));
        Sprite.Paint("three girls", 512, () => Crowd(("👧🏽", 0, 175, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("four girls", 512, () => Crowd(("👧🏽", -115, 180, .8f), ("👧🏼", 115, 180, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("two dogs", 512, () => Crowd(("🐶", -115, 0, .86f), ("🐶", 115, 0, .86f)));
        // Two and two, each pair on water of its own.
        Sprite.Paint("four ducks", 512, () => Group("", 0, 0, 500, 500, new[] { 125, -125 }.SelectMany(y => new[]
        {
            Pic("🦆", -118, y, 285),
            Pic("🦆", 125, y, 285),
            Flat("water", 0, y - 102, 500, 44, "#3D9BE0", 25),
        })));
    }

    /// <summary>
    /// Bigger figures are set lower: size .8 gives a base of -410, size 1.25 gives -500, and Up is
    /// added to that. Those listed first stand behind the later ones, so a back row comes first.
    /// </summary>
    static Node Crowd(params (string Who, float X, float Up, float Size)[] all) => Group("", 0, 0, 500, 500,
        all.Select((one, i) => Friend(one.Who, one.X, i % 2 == 0 ? Pose.Wave : Pose.Stand, one.Size, -250 - 200 * one.Size + one.Up)));

    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five"];

    /// <summary>
    /// The index is the number less one. Wagons, dice patterns and praises use the same order, so
    /// moving an entry would make the voice count the wrong thing.
    /// </summary>
    static readonly Sprite[] things = ["🚌", "🦆", "⭐", "🐟", "🌸"];

    /// <summary>
    /// The eight items are in the order of the part's Colours: grapes and aubergine, items 0 and 3,
    /// both have colour 5, and apple and strawberry, items 1 and 6, both have 0.
    /// </summary>
    public Node V7() => On(Place.Garden, new C1_L02_V7().Picture(Place.Hills,
        [
            Pic("🌳", -320, 170, 520),
            Pic("🌴", 800, 150, 470),
            Flat("vegetable bed", 20, -130, 500, 70, "#A8784E", 35),
            Scenic.Oval(510, -100, 420, 110, "#8FD8FF", "#4FA9EC"),
        ],
        ("🍇", "Paint the grapes purple.", -400, 190, 150),
        ("🍎", "Paint the apple red.", -240, 260, 150),
        ("🍌", "Paint the banana yellow.", 800, 240, 170),
        ("🍆", "Paint the aubergine purple.", 20, -70, 160),
        ("🐳", "Paint the whale blue.", 500, -40, 240),
        ("🐸", "Paint the frog green.", 760, -80, 160),
        ("🍓", "Paint the strawberry red.", 180, -75, 150),
        ("🥕", "Paint the carrot orange.", -140, -70, 160)));

    public Node V8()
    {
        var part = new C1_L02_V8();
        // The order of the names gives the item numbers that Answers uses, from 0 for one boy to 5
        // for two dogs.
        var windows = StageFor(
            [.. new[] { "one boy", "two boys", "three girls", "four girls", "four ducks", "two dogs" }.Select(who => (who, (Sprite)who))],
            Staging.Bus)
            .Calls(part.ClickItem);
        // One question for each entry of Answers, in its order. The seventh asks for four and has
        // [3, 4]: the four girls and the four ducks.
        part.problems =
        [
            Ask("Quack, quack! Where are the four ducks?"),
            Ask("Woof, woof! Where are the two dogs?"),
            Ask("One, two, three! Three girls!"),
            Ask("One more girl! Now there are four."),
            Ask("Two boys say hello. Find them!"),
            Ask("Only one boy! Where is he?"),
            Ask("How many? Four! Find two windows."),
            Ask("Girls, girls! Touch both windows."),
            Ask("Two and two! Which windows?"),
            Ask("And where are all the boys?"),
        ];
        // The cards come first because ClickWrong looks up the touched picture as Node[itemIdx]
        // and moves the one shared sign to its place.
        return On(Place.Street, WithCounter(Scene(part,
        [
            .. windows.Cards,
            windows.Scenery,
            Friend("fox", -730, Pose.Point, wears: "peaked-cap"),
            part.wrongSign = WrongSign(180),
        ]), part, Grows.House));
    }
}

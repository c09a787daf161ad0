/*
 * Builds sample activities for picking several right cards, and for answering yes or no. Each
 * method returns a finished Node and shares no state with the others, so one can be changed alone.
 * The card activities hand FindSeveral a list of named pictures and questions whose answer is a
 * comma-separated list of those names; a renamed card must be renamed in the answers, too.
 * WithTutorial and WithMore wrap such a Node: the tutorial's answer uses cards of the wrapped set,
 * while the added questions use the second set.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Bear goes shopping: questions with several right cards.</summary>
public sealed class MarketDemo : Lesson
{
    protected override string Prefix => "demo";
    /// <summary>
    /// Activities that are set elsewhere name their place themselves through On, as two_mixed does
    /// with the Zoo; two, three and five name none.
    /// </summary>
    public override Place[] Places => [Place.Market];
    public override string[] Hosts => ["bear", "rabbit"];

    /// <summary>Two cards in any order; then other cards come.</summary>
    public Node two() => WithMore(
        WithTutorial(
            FindSeveral([("bread", "🍞"), ("cheese", "🧀"), ("honey", "🍯"), ("milk", "🥛"), ("egg", "🥚")],
                ("I make a sandwich. I need bread and cheese.", "bread,cheese"),
                ("I am thirsty. I need milk and honey.", "milk,honey")),
            "I bake a cake! I need milk and an egg. Now it is your turn.", "milk,egg"),
        [("apple", "🍎"), ("banana", "🍌"), ("lemon", "🍋"), ("cherry", "🍒")],
        ("Find two yellow fruits.", "banana,lemon"),
        ("Find two red fruits.", "apple,cherry"));

    /// <summary>The same, and chance mixes the questions.</summary>
    public Node two_mixed() => On(Place.Zoo, FindSeveral(new TwoTapPart2(),
        [("bee", "🐝"), ("fish", "🐟"), ("parrot", "🦜"), ("lion", "🦁"), ("whale", "🐳"), ("tiger", "🐯")],
        ("Which two have wings?", "bee,parrot"),
        ("Which two live in the water?", "fish,whale"),
        ("Which two are big cats?", "lion,tiger")));

    /// <summary>Three cards, one after the other.</summary>
    public Node three() => WithTutorial(
        FindSeveral([("bread", "🍞"), ("tomato", "🍅"), ("cheese", "🧀"), ("egg", "🥚"), ("carrot", "🥕")],
            ("First an egg, then cheese, then bread.", "egg,cheese,bread"),
            ("First a tomato, then a carrot, then an egg.", "tomato,carrot,egg"),
            ("First cheese, then bread, then a tomato.", "cheese,bread,tomato")),
        "First bread, then cheese, then a tomato. A sandwich!", "bread,cheese,tomato");

    /// <summary>
    /// Unlike in three, the lines ask for no order, and there is no tutorial. The six cards split
    /// into two answers of three without overlap: jeans, socks and shoes, then hat, scarf and
    /// gloves.
    /// </summary>
    public Node three_mixed() => On(Place.Bedroom, FindSeveral(new ThreeTapPart2(),
        [("hat", "🧢"), ("socks", "🧦"), ("shoes", "👟"), ("scarf", "🧣"), ("gloves", "🧤"), ("jeans", "👖")],
        ("I put on my jeans, my socks and my shoes.", "jeans,socks,shoes"),
        ("It is cold! I put on my hat, my scarf and my gloves.", "hat,scarf,gloves")));

    /// <summary>Five cards, which are counted.</summary>
    public Node five() => FindSeveral(
        [("apple", "🍎"), ("car", "🚗"), ("banana", "🍌"), ("ball", "⚽"), ("grapes", "🍇"), ("pear", "🍐"), ("drum", "🥁"), ("orange", "🍊"), ("kite", "🪁"), ("teddy", "🧸")],
        ("Find five fruits.", "apple,banana,grapes,pear,orange"),
        ("Find five toys.", "car,ball,drum,kite,teddy"));

    /// <summary>
    /// Each entry holds the answer, the picture, the reply and, last, the question, and all four
    /// must agree: the pig is asked about as a dog, so the answer is "no" and the reply names the
    /// pig.
    /// </summary>
    public Node yes_no() => On(Place.Farm, YesNo(
    [
        new("yes", "🐮", "Yes, it is a cow. It says moo!", "Is this a cow?"),
        new("no", "🐷", "No, it is a pig. It says oink!", "Is this a dog?"),
        new("yes", "🦆", "Yes, a duck can swim.", "Can it swim?"),
        new("no", "🐴", "No, a horse can't fly.", "Can it fly?"),
    ]));

    /// <summary>About what is to be seen on the stage.</summary>
    public Node yes_no_room() => On(Place.LivingRoom, YesNo(
    [
        new("yes", "", "", "Is the cat on the table?"),
        new("no", "", "", "Is the ball on the table?"),
        new("yes", "", "", "Is Rabbit asleep?"),
        new("no", "", "", "Is the cake under the table?"),
    ],
    Table(60, Ground + 30, 720, 330), Pic("🐈", -130, 85, 200), Pic("🎂", 190, 80, 190), Pic("⚽", 60, -240, 150),
    Friend("bear", -720, Pose.Point), Friend("rabbit", 660, Pose.Sleep, .8f)));
}

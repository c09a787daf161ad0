using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Things that are carried about.
public sealed partial class Demo
{
    /// <summary>Two cards to each question.</summary>
    public Node breakfast() => On(Place.Kitchen, Serve(
        [Thing("carrot", "🥕"), Thing("honey", "🍯"), Thing("cheese", "🧀"), Thing("apple", "🍎")], ["rabbit", "bear", "mouse"],
        ("Rabbit wants a carrot, and Bear wants honey.", "carrot,rabbit,honey,bear"),
        ("Now give Mouse the cheese, and Rabbit an apple.", "cheese,mouse,apple,rabbit"),
        ("An apple for Bear, and a carrot for Mouse!", "apple,bear,carrot,mouse")));

    /// <summary>The cards answer themselves, and a miss only asks again.</summary>
    public Node suitcase() => On(Place.Bedroom, DragThem(new CardDragReturn { dragMode = ITemDragDropMode.ReturntoOriginalPos },
        [
            Replying("sunglasses", "🕶️", "Yes! The sun is bright at the sea.", "Sunglasses? It is raining!"),
            Replying("umbrella", "☂️", "Yes! Now we'll stay dry.", "An umbrella? It isn't raining."),
            Replying("scarf", "🧣", "Yes! The scarf is warm.", "A scarf? That is too warm."),
        ],
        [Taker("suitcase", "🧳", 400)],
        ("We are going to the sea. The sun is very bright!", "sunglasses,suitcase"),
        ("Now we are going to the snow. Brr!", "scarf,suitcase"),
        ("Oh no, it is raining. What do we need?", "umbrella,suitcase")).With(Host()));

    /// <summary>A story leads to the drag quiz.</summary>
    public Node snacks() => AfterStory(On(Place.Park, DragThem(new IntroNextDragPart { dragMode = ITemDragDropMode.DropDisable },
            [Thing("seed", "🌰"), Thing("fish", "🐟"), Thing("leaf", "🍃")], [Taker("squirrel", "🐿️", 330), Taker("penguin", "🐧", 330), Taker("snail", "🐌", 330)],
            ("Who eats fish?", "fish,penguin"), ("The snail likes green leaves.", "leaf,snail"), ("Give the squirrel the nut.", "seed,squirrel"))),
        ("Fox and Pip are in the park.", Page(Place.Park, Friend("fox", -1150, Pose.Wave).Walks(-260), Friend("pip", 1150, Pose.Wave).Walks(260))),
        ("Look! Three hungry animals are coming.", Page(Place.Park, Friend("fox", -700, Pose.Point), Figure("🐿️", 1200, -200, 260).Moves(-250, -200, 0, 2), Figure("🐧", 1300, -200, 260).Moves(100, -200, .5f, 2), Figure("🐌", 1400, -200, 260).Moves(450, -200, 1, 3))));

    /// <summary>Many cards at once, in any order.</summary>
    public Node tidying() => On(Place.Bedroom, TidyUp("What a mess! Let's put everything in its place.",
        ("📚", ["📕", "📗"]), ("📦", ["🧸", "🚗"]), ("🧺", ["🧦", "👕"])));

    /// <summary>The child keeps the shop.</summary>
    public Node shopkeeper() => GoShopping("rabbit", [("apple", "🍎"), ("bread", "🍞"), ("carrot", "🥕"), ("cheese", "🧀"), ("milk", "🥛"), ("banana", "🍌")],
        ("Hello! Do you have carrots?", "carrot"),
        ("I need some milk, too. Do you have milk?", "milk"),
        ("I want to make a sandwich. Do you have bread?", "bread"));

    /// <summary>Pictures that lack something: the cards have their turns, and the places change.</summary>
    public Node lacking() => LookFirst.ThenBring(new TouchDragPart(), Place.Party,
        [("mouse", "Rabbit wants a carrot, and Bear wants honey and a spoon.", Page(Place.Party, Friend("rabbit", -400), Friend("bear", 400)))],
        [("carrot", "🥕"), ("honey", "🍯"), ("spoon", "🥄")],
        new Lacking(Friend("rabbit", -300))
        {
            Asks = ("mouse", "What does Rabbit want?"),
            Answers = [new("carrot", LookFirst.Goal("hand", 60, 0, 260, 260, Gap("gap", 230, 230), Big("🥕", 0, 0, 240)), ("rabbit", "Crunch! And what does Bear want?"))],
            Others = ["honey", "spoon"],
        },
        new Lacking(Friend("bear", -300))
        {
            Answers = [new("honey", Gap("left", 230, 230).At(50, 0)), new("spoon", Gap("right", 230, 230).At(330, 0), ("bear", "Mmm!"), ("mouse", "He doesn't need the spoon."))],
            Others = ["carrot"],
        });

    /// <summary>A quiz in two segments.</summary>
    public Node farmshadows() => On(Place.Farm, ShadowsAndQuestions([
        new("cow", "🐄", "The cow gives us milk.", "Who gives us milk?"), new("sheep", "🐑", "The sheep gives us wool.", "Who gives us wool?"), new("hen", "🐔", "The hen lays eggs.", "Who lays eggs?")]));
}

/*
 * Builds demo activities by handing small word tables and question lists to the builders of Kit,
 * one method to an activity. A table row holds a name, a picture, a sentence and a question about
 * it. Mostly On sets the finished activity in a place; HearAndTap and TouchAndHear take the place
 * themselves, and a few methods name none. Several methods share a table, so a changed row shows
 * up in more than one activity.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// First it is told, then the child does it.
public sealed partial class Demo
{
    static readonly Word[] playthings =
    [
        new("ball", "⚽", "I kick the ball.", "What do I kick?"),
        new("kite", "🪁", "The kite flies in the wind.", "What flies in the wind?"),
        new("bike", "🚲", "I ride my bike.", "What do I ride?"),
        new("teddy", "🧸", "My teddy sleeps in my bed.", "Who sleeps in my bed?"),
    ];

    /// <summary>
    /// The names are also keys: together() lists them in its answers, as in "bread,honey", so a
    /// renamed row must be renamed there too.
    /// </summary>
    static readonly Word[] picnicFood =
    [
        new("bread", "🍞", "The bread is warm.", "What is warm?"),
        new("honey", "🍯", "Honey is sweet.", "What is sweet?"),
        new("milk", "🥛", "The milk is cold.", "What is cold?"),
        new("egg", "🥚", "The egg is white.", "What is white?"),
        new("banana", "🍌", "The banana is yellow.", "What is yellow?"),
    ];

    /// <summary>
    /// The question about the socks is not answered by their own sentence but by the first line of
    /// in_order(), "First the socks, then the shoes."
    /// </summary>
    static readonly Word[] winterClothes =
    [
        new("socks", "🧦", "My socks are warm.", "What do I put on first?"),
        new("shoes", "👟", "I run in my shoes.", "What do I run in?"),
        new("scarf", "🧣", "My scarf is long.", "What is long?"),
        new("coat", "🧥", "My coat keeps me warm.", "What keeps me warm?"),
        new("gloves", "🧤", "My gloves are for my hands.", "What is for my hands?"),
    ];

    /// <summary>
    /// Two of the lines in concert() speak of the drum and the trumpet, so those rows should stay
    /// while the lines do.
    /// </summary>
    static readonly Word[] instruments =
    [
        new("drum", "🥁", "The drum goes boom, boom!", "What goes boom?"),
        new("guitar", "🎸", "The guitar has six strings.", "What has six strings?"),
        new("trumpet", "🎺", "The trumpet is loud!", "What is loud?"),
        new("violin", "🎻", "The violin sings softly.", "What sings softly?"),
    ];

    /// <summary>
    /// The pictures of the crab, the boat and the dolphin are repeated in told_truth(); the shell
    /// has no statement there.
    /// </summary>
    static readonly Word[] seaside =
    [
        new("crab", "🦀", "The crab walks sideways.", "Who walks sideways?"),
        new("shell", "🐚", "I hear the sea in the shell.", "Where do I hear the sea?"),
        new("boat", "⛵", "The boat has a sail.", "What has a sail?"),
        new("dolphin", "🐬", "The dolphin jumps high.", "Who jumps high?"),
    ];

    /// <summary>
    /// As in the other tables, living things are asked for with "Who" and objects with "What": the
    /// bird sings, the balloon has a string.
    /// </summary>
    static readonly Word[] flyers =
    [
        new("plane", "✈️", "The plane flies very high.", "What flies very high?"),
        new("butterfly", "🦋", "The butterfly likes flowers.", "Who likes flowers?"),
        new("balloon", "🎈", "The balloon has a string.", "What has a string?"),
        new("bird", "🐦", "The bird sings a song.", "Who sings a song?"),
    ];

    /// <summary>
    /// Five methods below use this table, and think_truth() repeats its sentences word for word as
    /// the replies, so a new wording belongs in both places.
    /// </summary>
    static readonly Word[] nightAnimals =
    [
        new("owl", "🦉", "The owl says tu-whit, tu-whoo.", "Who says tu-whit, tu-whoo?"),
        new("bat", "🦇", "The bat flies at night.", "Who flies at night?"),
        new("hedgehog", "🦔", "The hedgehog has spikes.", "Who has spikes?"),
    ];

    public Node practise() => On(Place.Playground, Practise(playthings, tutorial: true));

    public Node together() => On(Place.Meadow, FindTogether(picnicFood, false,
        ("Bear wants bread and honey.", "bread,honey"),
        ("Mouse wants milk and a banana.", "milk,banana"),
        ("I want an egg and bread.", "egg,bread")));

    /// <summary>
    /// The true marks that order counts, where together() passes false. The answer string gives the
    /// order, not the table: "coat,scarf,gloves" puts the coat first, though the scarf's row comes
    /// earlier.
    /// </summary>
    public Node in_order() => On(Place.Snow, FindTogether(winterClothes, true,
        ("It is cold! First the socks, then the shoes.", "socks,shoes"),
        ("Now the coat, then the scarf, then the gloves.", "coat,scarf,gloves")));

    public Node hear() => HearAndTap(flyers, Place.Hills);

    /// <summary>
    /// The part is created inside the method, so each call passes a new one and no two activities
    /// share its state.
    /// </summary>
    public Node hear_night() => HearAndTap(nightAnimals, Place.Night, new IntroTapPart2());

    /// <summary>
    /// Each entry holds a picture, a statement, whether it is true, and a closing sentence. That
    /// sentence corrects a false statement, "A fish can swim.", and strengthens a true one.
    /// </summary>
    public Node truth() => On(Place.Zoo, YesOrNo(
        ("🐟", "A fish can fly.", false, "A fish can swim."),
        ("🐘", "The elephant is big.", true, "The elephant is very big."),
        ("🐢", "The turtle is fast.", false, "The turtle is slow."),
        ("🐒", "The monkey likes bananas.", true, "The monkey loves bananas.")));

    public Node told_truth() => On(Place.Beach, YesOrNo(seaside,
        ("🦀", "The crab has wings.", false, "The crab has claws."),
        ("⛵", "The boat has a sail.", true, "The boat has a white sail."),
        ("🐬", "The dolphin lives in a tree.", false, "The dolphin lives in the sea.")));

    /// <summary>
    /// These entries have no picture and ask instead of stating, so the flag means yes or no. The
    /// empty list is where think_truth() puts its three opening lines.
    /// </summary>
    public Node ask_truth() => On(Place.Hills, AskYesOrNo(sky, [],
        ("Does the sun shine in the day?", true, "The sun shines in the day."),
        ("Does rain fall from the moon?", false, "Rain falls from the cloud."),
        ("Does the moon come out at night?", true, "The moon comes out at night.")));

    public Node think_truth() => On(Place.Forest, AskYesOrNo(nightAnimals, ["The sun is up.", "Who is awake now?", "Let's think!"],
        ("Does the bat fly in the day?", false, "The bat flies at night."),
        ("Does the hedgehog have spikes?", true, "The hedgehog has spikes."),
        ("Does the owl say meow?", false, "The owl says tu-whit, tu-whoo.")));

    public Node touch() => TouchAndHear(instruments, Place.Theatre, tutorial: true);

    /// <summary>
    /// The bear, the mouse and the rabbit are speakers with a line each and need no row in the
    /// table.
    /// </summary>
    public Node concert() => TouchAndHear(instruments, Place.Party, ("bear", "I like the drum. Boom!"), ("mouse", "The trumpet is too loud for me!"), ("rabbit", "Let's dance!"));

    public Node touch_word() => TouchTheWords(playthings);

    public Node story_test() => On(Place.Garden, TellAndTest(nightAnimals));

    /// <summary>The same with fewer words between the questions.</summary>
    public Node quick_test() => On(Place.Theatre, TellAndTest(instruments, part: new IntroTestMultiPart()));

    public Node board_test() => On(Place.Park, TellAndTest(playthings, onePicture: true));

    public Node segments() => InSegments(nightAnimals, sky);

    public Node write_word() => On(Place.Classroom, WriteTheWord(nightAnimals));
}

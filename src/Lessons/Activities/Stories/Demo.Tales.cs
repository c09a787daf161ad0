/*
 * Puts together sample stories, tours, dialogues and small games, each a method that passes its
 * texts and pictures to a builder and returns the finished scene. The methods don't depend on one
 * another and need no order of calls. What some of them share are the static word lists: kitchen
 * feeds shelf, garden feeds both bee tours, and picnic and food feed the talks at the picnic.
 * These arrays are made once, while the nodes written out in a method are made anew at each call,
 * so a changed list reaches every scene that uses it.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Stories, tours and dialogues.
public sealed partial class Demo
{
    /// <summary>Two friends speak on each page.</summary>
    public Node snowman() => Story(
        ([("rabbit", "Look, Bear! Everything is white."), ("bear", "Let's build a snowman!")],
            Page(Place.Snow, Friend("rabbit", -950).Walks(-420).Does(Pose.Cheer, 1.8f), Friend("bear", 480))),
        ([("bear", "One big ball. One small ball."), ("rabbit", "Now he needs a nose.")],
            Page(Place.Snow, Friend("rabbit", -560, Pose.Think), Pill("body", 0, -185, 320, 320, Color.White), Pill("head", 0, 50, 220, 220, Color.White).Comes(1.4f), Friend("bear", 480, Pose.Point))),
        ([("rabbit", "My carrot! It is his nose now."), ("bear", "Hello, snowman!")],
            Page(Place.Snow, Friend("rabbit", -560, Pose.Cheer), Big("☃️", 0, -70, 560), Friend("bear", 480, Pose.Wave))));

    /// <summary>The same as a film: nobody has to press anything.</summary>
    public Node seed() => Film(
        ([("grandpa", "I put a seed into the earth.")], Page(Place.Garden, Friend("grandpa", -600, Pose.Point), Pic("🌰", 150, 100, 150).Moves(150, -330, 1, 1.2f).Leaves(2.3f))),
        ([("grandpa", "The sun shines. The rain falls.")], Page(new Backdrop(Place.Garden, Mood.Rain), Friend("grandpa", -600, holds: "☂️"), Big("☀️", 560, 320, 260), Pic("🌱", 150, -270, 170).Comes(1.6f))),
        ([("grandpa", "It grows, and it grows, and it grows!")], Page(Place.Garden, Friend("grandpa", -600, Pose.Cheer), Pic("🌻", 150, -160, 260).Grows(2.4f, .3f, 2.4f).Moves(150, 40, .3f, 2.4f))),
        ([("grandpa", "Now it is taller than me."), ("mei", "Thank you, Grandpa!")], Page(Place.Garden, Friend("grandpa", -600, Pose.Think), Pic("🌻", 150, 40, 640), Friend("mei", 640, Pose.Wave))));

    /// <summary>A friend walks from one thing to the next.</summary>
    public Node zoo() => On(Place.Zoo, ShowRound("zarir",
        ("🐘", ["This is the elephant.", "Its nose is very long."]),
        ("🦁", ["Here lives the lion.", "He sleeps all day."]),
        ("🐧", ["And these birds can't fly.", "But they swim very well!"])));

    /// <summary>
    /// Each entry gives the name, the picture, the sentence that is told and a question about it.
    /// The question has to lead back to its own entry, as "What cuts the bread?" does to the knife.
    /// </summary>
    static readonly Word[] kitchen =
    [
        new("pot", "🍲", "The soup is in the pot.", "Where is the soup?"),
        new("knife", "🔪", "A knife cuts the bread.", "What cuts the bread?"),
        new("spoon", "🥄", "I eat soup with a spoon.", "What do I eat soup with?"),
        new("cup", "☕", "The tea is in the cup.", "Where is the tea?"),
        new("egg", "🥚", "I want an egg, please.", "What can I break?"),
        new("salt", "🧂", "A little salt, and it is ready.", "What makes soup salty?"),
    ];

    /// <summary>What is told lights up.</summary>
    public Node shelf() => On(Place.Kitchen, InGroups(kitchen));

    /// <summary>They come one after the other.</summary>
    public Node shopping() => On(Place.Market, InGroups([
        new("bread", "🍞", "We buy some bread.", ""), new("milk", "🥛", "We buy some milk.", ""), new("cheese", "🧀", "And a lot of cheese!", ""),
        new("apples", "🍎", "Red apples for Mum.", ""), new("flowers", "💐", "And flowers, too.", "")], appearing: true));

    /// <summary>The view goes close to what they talk about.</summary>
    public Node chick() => LookCloser(Place.Farm,
        [Friend("jun", -640, Pose.Point), Friend("grandma", 640), Figure("🐄", -210, -180, 300), Figure("🐔", 200, -250, 170), Figure("🐤", 330, -285, 90), Figure("🦋", 60, 190, 110)],
        ("jun", "Good morning, Grandma! Who is that?", -640, -100, 1.6f),
        ("grandma", "That is Rosa, our cow. She gives us milk.", -210, -180, 1.4f),
        ("jun", "And who is so small and yellow?", -640, -100, 1.6f),
        ("grandma", "A little chick. It is one day old!", 280, -260, 3),
        ("jun", "Look up! A butterfly!", 60, 190, 2.6f));

    /// <summary>
    /// Both tours below read this list, so a word added here joins both; asks: true is all that
    /// sets their calls apart. Sentence and question belong together: "Birds sleep in the tree."
    /// answers "Where do birds sleep?", so change them as a pair.
    /// </summary>
    static readonly Word[] garden =
    [
        new("rose", "🌹", "The rose is red.", "What is red?"),
        new("sunflower", "🌻", "The sunflower is tall and yellow.", "What is tall and yellow?"),
        new("mushroom", "🍄", "Don't eat the mushroom!", "What must we not eat?"),
        new("tree", "🌳", "Birds sleep in the tree.", "Where do birds sleep?"),
    ];

    /// <summary>A bee visits one thing after the other.</summary>
    public Node bee() => Tour("🐝", garden);

    /// <summary>The child shows it the way.</summary>
    public Node beehome() => Tour("🐝", garden, asks: true);

    /// <summary>
    /// The two lists are not matched by index: there are three words but five lines. Egg,
    /// caterpillar and butterfly return in lines one, two and five, while the leaves and the sleep
    /// belong to the story alone.
    /// </summary>
    public Node butterfly() => WatchAndTouch(
        [new("egg", "🥚", "First there is an egg.", ""), new("caterpillar", "🐛", "Then it is a caterpillar.", ""), new("butterfly", "🦋", "At last it is a butterfly.", "")],
        ("Look! A very small egg.", "🥚"), ("Out comes a caterpillar.", "🐛"), ("It eats and eats and eats.", "🥬"), ("Then it sleeps for a long time.", "💤"), ("And what is it now? A butterfly!", "🦋"));

    /// <summary>
    /// The order matters to the text: three animals are described first, and only then is the bear
    /// called to dance with them. Each sentence names the animal in its picture, so change both
    /// together.
    /// </summary>
    public Node party() => On(Place.Party, ComeAlive(("🐵", "The monkey likes music."), ("🐧", "The penguin dances, too."), ("🐸", "The frog hops and hops."), ("🐻", "Come on, Bear! Dance with us!")));

    /// <summary>
    /// Each picture has three sentences. The second group speaks of Max, whose name is told only in
    /// the first, so the two can't change places.
    /// </summary>
    public Node reader() => On(Place.Library, ReadAlong(
        ("🐶", ["I have a dog.", "His name is Max.", "He likes to run."]),
        ("🏖️", ["We go to the beach.", "Max swims in the sea.", "Now he is wet!"])));

    /// <summary>
    /// The prompt stands in the fourth place, where kitchen and garden have their question, and not
    /// in the third, which FilmAndTouch takes as the spoken sentence.
    /// </summary>
    public Node falling() => On(Place.Hills, Catch([
        new("star", "⭐", "", "Catch the star!"), new("umbrella", "☂️", "", "Catch the umbrella!"), new("feather", "🪶", "", "Catch the feather!"), new("leaf", "🍁", "", "Catch the red leaf!")]));

    public Node taste() => On(Place.Restaurant, YourAnswer(("I love it!", "😋"), ("It's okay.", "🙂"), ("No, thanks.", "🙅"),
        ("Do you like pizza?", "🍕", "Me, too! With a lot of cheese.", "Then take a small piece.", "Good. More pizza for me!"),
        ("Do you like broccoli?", "🥦", "Wow! You will be strong.", "It is good with salt.", "Oh, the rabbit will be glad."),
        ("Do you like ice cream?", "🍨", "I know. Everybody does!", "Try the one with strawberries.", "Is it too cold for you?")));

    /// <summary>
    /// Speaker, line and picture. The questions of the three talks below can be answered from these
    /// lines: the second tells what Mouse always eats, the third what Panda has. Whoever changes a
    /// line must look through those questions, too.
    /// </summary>
    static readonly Said[] picnic =
    [
        ("panda", "What is in your basket, Mouse?", "🧺"),
        ("mouse", "Cheese! I always eat cheese.", "🧀"),
        ("panda", "I have a melon and some grapes.", "🍉"),
        ("mouse", "Let's sit down and eat.", "😋"),
    ];

    /// <summary>
    /// The names are also the keys of the answers, so "melon,grapes" in picnicbasket needs both
    /// words spelled as they are here. The cake is in no answer and is there only as a wrong
    /// choice. The talk with the typed word passes an empty list instead.
    /// </summary>
    static readonly (string, Sprite)[] food = [("cheese", "🧀"), ("melon", "🍉"), ("grapes", "🍇"), ("cake", "🍰")];

    /// <summary>They talk, and then they ask.</summary>
    public Node picnictalk() => On(Place.Park, TalkAndAsk(picnic, food,
        ("What does Mouse always eat?", "cheese", "Yes! Mouse loves cheese."),
        ("Panda has some grapes. What else does he have?", "melon", "Yes, he has a melon, too!")));

    /// <summary>A question with two answers.</summary>
    public Node picnicbasket() => On(Place.Park, TalkAndAsk(picnic, food,
        ("What does Panda have? Find two things.", "melon,grapes", "Right! A melon and some grapes."),
        ("What does Mouse have?", "cheese", "Yes! Mouse has cheese.")));

    /// <summary>The answer is typed.</summary>
    public Node picnicword() => On(Place.Park, TalkAndAsk(picnic, [],
        ($"Mouse has {Marked("cheese")}. Type the word.", "cheese", "Well done! That is a long word.")));
}

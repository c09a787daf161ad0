/*
 * Builds a lesson about the rooms and things of a flat, told around a lost kitten that turns up in
 * a slipper. V1 to V8 each return one activity as a finished Node, built by a helper such as
 * Story, Dialogue or TellAndAsk from texts and pictures. V3, V6 and V7 all draw on the same word
 * list, while the others carry their own texts, so changing that list changes three activities at
 * once. The kitten, the ten ducks and the slipper from the story come back in later questions, so
 * a change to the plot has to be followed there too.
 */
namespace Kestova.Camps;

/// <summary>"Meow!" says a small voice in Panda's flat.</summary>
public sealed class C4_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A kitten in the flat", "🐱");

    /// <summary>
    /// Places has eight entries, as many as Hosts and as there are V methods, so adding or dropping
    /// an activity means changing both lists. Several activities also name a place themselves: V2
    /// repeats the living room, and V5 asks for the bedroom.
    /// </summary>
    public override Place[] Places => [Place.LivingRoom, Place.LivingRoom, Place.Street, Place.Park, Place.LivingRoom, Place.Bathroom, Place.Bedroom, Place.LivingRoom];

    public override string[] Hosts => ["panda", "pip", "mei", "panda", "pip", "jun", "mouse", "panda"];

    /// <summary>
    /// Each entry holds the word, its picture, a sentence that uses the word, and a question that
    /// must not give it away: none of the five questions contains its own answer. The picture is an
    /// emoji or, as for the balcony, the name of a drawing. V5 keeps a separate list because it
    /// also hides a kitten and a lamp, which are not words to learn here.
    /// </summary>
    static readonly Word[] words =
    [
        new("flat", "🏢", "I live in a flat. It's up on the third floor.", "It's in a high house, and Panda lives in it. What is it?"),
        new("balcony", "balcony", "There are flowers on the balcony.", "Where are the flowers?"),
        new("sofa", "🛋️", "There are two sofas in the living room.", "Where can we sit and watch a film?"),
        new("bath", "🛁", "The bath is full of water.", "Where do you wash your tummy and your feet?"),
        new("toilet", "🚽", "The toilet is next to the bath.", "Where do you go after too much juice?"),
    ];

    /// <summary>
    /// Offsets and picture sizes are fractions of size, so face and slipper keep their fit at any
    /// scale. With size 430 the face is 236.5 wide and sits at (-86, 43), while the slipper is the
    /// full 430 wide at (0, -25.8). The slipper comes after the face so that it covers the lower
    /// part and the kitten seems to sit inside.
    /// </summary>
    static Node Kitten(float x, float y, float size) => Group("kitten", x, y, size, size, new Springy(), Pic("🐱", -size * .2f, size * .1f, size * .55f), Pic("slipper", 0, -size * .06f, size));

    // Panda looks out of it.
    static Node Window(float x, float y) => Group("window", x, y, 300, 270, new Shape { Color = Color.White, Radius = 30, Shadow = 10 },
        Group("room", 0, 0, 268, 238, new Mask { Radius = 20 }, new Shape { Color = "#FFE3B8", Touchable = false }, Friend("panda", 0, Pose.Wave, .62f, -290)));

    /// <summary>
    /// Six pages, each pairing its spoken lines with a picture. The delays in Comes, Does, Walks
    /// and Gets are tuned to the lines, so longer lines may need later times: Panda gets the
    /// sandwich only at 3.8, when he comes to speak of it. The ducks stand in two rows of five: i %
    /// 5 gives the column, so duck 0 is at (-170, 40) and duck 5 at (-215, -40), shifted by 45 to
    /// look less stiff. They pop up one by one from 2.2 to 3.28. The kitten herself is drawn only
    /// on the last page, since the earlier ones are the search.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "It's raining! Can I play in your flat, Panda?"), ("panda", "Yes! Come in. I live up here.")],
            Page(new Backdrop(Place.Street, Mood.Rain), Big("☂️", -175, 195, 460), Friend("pip", -330, Pose.Wave), Big("🏢", 480, 40, 700), Window(480, 165).Comes(2.6f))),
        ([("🐱", "Meow!"), ("pip", "What was that? Is there a kitten in your flat?")],
            Page(new Backdrop(Place.LivingRoom, Mood.Rain), Friend("panda", 520, Pose.Sit, .95f), Friend("pip", -420, Pose.Cheer).Does(Pose.Think, 1.2f), Big("❓", 60, 280, 190).Comes(1.6f))),
        ([("pip", "She isn't on the sofa."), ("panda", "And she isn't under the sofa. Oh! My old sandwich!")],
            Page(Place.LivingRoom, Big("🛋️", 100, -110, 640), Friend("pip", -900).Walks(-480, .3f), Friend("panda", 1150).Walks(620, 1.5f).Gets("🥪", 3.8f))),
        ([("panda", "Is there a kitten in the bath?"), ("pip", "No, but there are ten ducks in the bath!")],
            Page(Place.Bathroom, [Big("🛁", 0, -110, 720), .. Enumerable.Range(0, 10).Select(i => Big("🦆", (i < 5 ? -170 : -215) + i % 5 * 105, i < 5 ? 40 : -40, 140).Comes(2.2f + i * .12f)), Friend("panda", -760, Pose.Think, .9f), Friend("pip", 740, Pose.Cheer)])),
        ([("pip", "She isn't on the balcony. There are only flowers."), ("panda", "I'm tired. Where are my slippers?")],
            Page(Place.LivingRoom, Big("balcony", -120, 60, 660), Friend("pip", -700, Pose.Point), Friend("panda", 560).Does(Pose.Think, 3))),
        ([("🐱", "Meow! Meow!"), ("panda", "There is a kitten in my slipper! Hello, little one!")],
            Page(Place.LivingRoom, Kitten(0, -150, 430), Friend("panda", 620, Pose.Point).Does(Pose.Cheer, 3.4f), Friend("pip", -620, Pose.Cheer), Big("💛", 160, 250, 170).Comes(3))));

    /// <summary>
    /// The tour leaves out the flat itself, because the friends are standing in it. In each pair
    /// the first sentence names the thing and the second says something about it.
    /// </summary>
    public Node V2() => On(Place.LivingRoom, ShowRound("panda",
        ("🛋️", ["This is my sofa.", "It's soft, and I sleep on it."]), ("🛁", ["Here is the bath.", "There are ten ducks in it!"]),
        ("🚽", ["That's the toilet.", "Please close the door!"]), ("balcony", ["And this is the balcony.", "I can see your house from here!"])));

    public Node V3() => TellAndAsk(words);

    /// <summary>
    /// Panda asks and Mouse answers, four times over, so lines are best added or removed in pairs.
    /// The third text is the picture for the line, and a colour can follow the name, as with the
    /// red sock.
    /// </summary>
    public Node V4() => Dialogue(
        ("panda", "Mouse, where do you live?", "🏠"), ("mouse", "I live in a flat, too. It's in a tree!", "🌳"),
        ("panda", "Is there a bath in your flat?", "🛁"), ("mouse", "Yes! It's a cup.", "☕"),
        ("panda", "And do you have a sofa?", "🛋️"), ("mouse", "Of course. It's a red sock!", "socks #E5484D"),
        ("panda", "Can I come and see it?", "❓"), ("mouse", "Yes, but only your nose, please!", "👃"));

    // The light goes out, and two eyes shine.
    public Node V5() => SearchWithTorch(
    [
        new("sofa", "🛋️", "Here is the sofa. Sit down, Pip!", "Oh! The light is off! I want to sit down. Where is the sofa?"),
        new("kitten", "🐱", "Here you are, little kitten!", "Meow! Where is the kitten?"),
        new("toilet", "🚽", "Thank you! I must be quick!", "I drank a lot of juice. Where is the toilet?"),
        new("lamp", "💡", "Now we have light! Thank you.", "We need light. Where is the lamp?"),
        new("bath", "🛁", "Here is the bath. Splash!", "I can hear the ducks. Where is the bath?"),
    ], Place.Bedroom);

    public Node V6() => NameThem(words);

    public Node V7() => ChooseTheWord(words);

    /// <summary>
    /// The second text of each question must be the name of one of the six cards, spelled the same.
    /// The slipper is a card although it is not in the word list, because the story needs it. Ten
    /// questions share six cards: flat and toilet are the answer once, the other four twice.
    /// </summary>
    public Node V8() => ClosingCards([("flat", "🏢"), ("balcony", "balcony"), ("sofa", "🛋️"), ("bath", "🛁"), ("toilet", "🚽"), ("slipper", "slipper")],
        ("Where is the kitten? She is in a warm shoe!", "slipper"), ("There are ten ducks in the water. Where are they?", "bath"), ("Panda sleeps on it in the living room. What is it?", "sofa"),
        ("You are outside, but you are still at home. Where are you?", "balcony"), ("Many families live in this high house. What is it?", "flat"), ("Please close the door! I'm in the bathroom. Where do I sit?", "toilet"),
        ("Put it on your foot. What is it?", "slipper"), ("Where can you see all the flowers?", "balcony"), ("Your feet are dirty! Where can you wash them?", "bath"), ("Three friends can sit on it and read a book. What is it?", "sofa"));
}

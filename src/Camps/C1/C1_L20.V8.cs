/*
 * Builds ten question pages about a secret birthday and the party that ends them. On the first
 * five a thing or a guest is picked, and the view in Then shows how it is hidden from Horse, or
 * who hides. On the last five a letter is picked, and Then brings it together with its thing.
 * OnHead, Doubts and Letter are shared pieces for these views, and V8 hands the finished pages to
 * WithCounter together with Birthday.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

// All of it is for Horse's birthday, and he mustn't see it. Then the letters come to the party.
public sealed partial class C1_L20
{
    /// <summary>
    /// The picture is made without a place or size of its own, as OnFace is given both. The height
    /// is fixed at -.68, so only the size differs: 1 for the big Fox by the river, .75 for the
    /// smaller one at the party. It gives back the friend, so a feeling can be added after it.
    /// </summary>
    static Node OnHead(Node who, Sprite thing, float size) => who.OnFace(Pic(thing, 0, 0, 0), -.68f, size);

    // He has his doubts.
    static Node Doubts(float x) => Friend(horse, x, Pose.Think, 1.15f, -520);

    // All have one colour, which none of the things has.
    static Node Letter(string letter, float x, float y = -380) => Spot(letter, x, y + 230, 350, 480, Clay($"{letter}/stands/#F2647A", x, y, 560).Floating());

    /// <summary>
    /// The answer on a thing page is the name of a Thing, on a letter page the capital given to
    /// Letter. Those capitals also pick the clay figure, so they must be spelled as it expects. V3
    /// has a local Letter with other parameters; inside V3 that one is used, and here the method
    /// above.
    /// </summary>
    public Node V8()
    {
        // The letter pages ask for F, G, I, J and then H, so that Horse's own letter comes just
        // before the party and the closing line about H. Their choices stand 430 apart with spots
        // 350 wide, at -110, 320 and 750 or at -690, -260 and 170, which leaves 80 between two
        // spots and the other side free for the thing or friend.
        var scene = AskOnPages(Place.Market, "fox",
            new QuestionPage("Horse is coming! Hide it! It can swim.", "fish", View(Place.River, Mood.Day, 1.3f,
                    Friend("fox", -640, Pose.Hush, 1.3f, -480),
                    Thing("grapes", -130, 420), Thing("fish", 320, 470), Thing("juice", 770, 420)))
                .Then(View(Place.River, Mood.Day, 1.7f,
                    OnHead(Friend("fox", -360, Pose.Stand, 1.7f, -800), Fish, 1).Feels(Feeling.Proud), Doubts(470))),
            new QuestionPage("Hide them! They are small and purple.", "grapes", View(Place.Garden, Mood.Day, 1.5f,
                    Thing("grapes", -700, 440), Thing("ice cream", -240, 430), Thing("fish", 210, 430),
                    Friend("panda", 700, Pose.Hush, 1.3f, -500)))
                .Then(View(Place.Garden, Mood.Day, 1.9f,
                    Doubts(-480), OnHead(Friend("panda", 330, Pose.Shoulders, 1.55f, -800), TheGrapes, .95f).Feels(Feeling.Happy))),
            new QuestionPage("Hide it! It's very cold.", "ice cream", View(Place.Snow, Mood.Snow, 1.3f,
                    Friend("rabbit", -660, Pose.Hush, 1.2f, -480),
                    Thing("juice", -150, 420), Thing("grapes", 300, 420), Thing("ice cream", 760, 470)))
                // One of them is no snowman.
                .Then(View(Place.Snow, Mood.Snow, 1.6f,
                    Pic("☃️", -650, -90, 620),
                    Pic(IceCream, -60, -60, 820).Floating(), Pic("🥕", -60, 0, 210), Oval(-150, 90, 54, 62, Color.Ink), Oval(30, 90, 54, 62, Color.Ink), Pic("woolly-hat", -60, 300, 380),
                    Friend(horse, 590, Pose.Eat, 1.2f, -480).Feels(Feeling.Yummy))),
            new QuestionPage("Quick, hide it! You drink it.", "juice", View(Place.Beach, Mood.Day, 1.4f,
                    Thing("fish", -690, 430), Thing("juice", -230, 440), Thing("ice cream", 220, 430),
                    Friend("pip", 700, Pose.Hush, 1.3f, -480)))
                // It is in her tummy.
                .Then(View(Place.Beach, Mood.Day, 1.8f,
                    Friend("pip", -340, Pose.Stand, 1.7f, -440).Round(1).Feels(Feeling.Content), Pic(Juice, 40, -310, 170).Turned(80), Doubts(520))),
            new QuestionPage("Clip-clop! Who is coming?", "horse", View(Place.Street, Mood.Evening, 1.3f,
                    Friend("fox", -640, Pose.Listen, 1.3f, -480),
                    Thing("🐌", -150, 380), Thing("horse", 310, 600), Thing("🦆", 790, 360)))
                // Nobody can see them behind a lamp.
                .Then(View(Place.Street, Mood.Evening, 1.6f,
                    Friend("bear", 470, Pose.Hush, 1.2f, -420), Friend("pip", 250, Pose.Hush, .9f, -430), Friend("fox", 720, Pose.Hush, 1.1f, -430),
                    Near("street lamp", 470, 0, 980), Doubts(-430))),
            new QuestionPage("f, f, fish! Where is my letter?", "F", View(Place.OpenSea, 1.2f, 0, 40,
                    Pic(Fish, -640, -60, 560),
                    Letter("H", -110), Letter("F", 320), Letter("J", 750)))
                .Then(View(Place.OpenSea, 1.5f, 200, 40,
                    AsOne(Clay("F/cheers/glad", -20, 40, 470), Pic(Fish, 0, -170, 800)).At(300, 0).Moves(-80, 0, .1f, 1.2f))),
            new QuestionPage("g, g, grapes! Find my letter.", "G", View(Place.Garden, Mood.Evening, 1.6f,
                    Letter("G", -690), Letter("I", -260), Letter("F", 170),
                    Near("bough", 700, 420, 900), Pic(TheGrapes, 680, 60, 560)))
                // They are its balloons.
                .Then(View(Place.Garden, Mood.Evening, 1.5f, 0, -200,
                    Near("cloud", -620, 100, 620), Near("cloud", 680, -200, 560),
                    AsOne(Pic(TheGrapes, 0, 230, 560), Clay("G/carries/glad", 0, -470, 560).Floating()).Moves(0, -20, .1f, .1f).Moves(0, 10, .3f, 1.5f))),
            new QuestionPage("I is for ice cream. Where is the I?", "I", View(Place.Snow, Mood.Evening, 1.4f,
                    Pic(IceCream, -640, -90, 640).Floating(),
                    Letter("G", -110), Letter("J", 320), Letter("I", 750)))
                .Then(View(Place.Snow, Mood.Evening, 1.9f,
                    Clay("I/cheers/glad", 0, 40, 480), Pic(IceCream, 0, -270, 780), Friend("penguin", 640, Pose.Cheer, 1.3f, -460))),
            new QuestionPage("j, j, juice! Find my letter.", "J", View(Place.Jungle, Mood.Evening, 1.3f,
                    Letter("F", -690), Letter("J", -260), Letter("H", 170),
                    Pic(Juice, 670, -110, 600)))
                // It jumps, and the juice jumps, too.
                .Then(View(Place.Jungle, Mood.Evening, 1.8f,
                    Pic(Juice, 0, -200, 600).Floating(), Clay("J/cheers/glad", -60, 10, 400).Bobs(0, 60, .2f).Bobs(0, 60, 1),
                    Pic("💦", 330, 190, 330).Comes(.4f), Pic("💦", -420, 190, 330).Mirrored().Comes(.4f))),
            new QuestionPage("h, h, horse! Where is my letter?", "H", View(Place.Farm, Mood.Night, 1.3f,
                    Friend(horse, -640, Pose.Shrug, 1, -430).Feels(Feeling.Sad),
                    Letter("I", -110), Letter("H", 320), Letter("G", 750)))
                .Then(View(Place.Farm, Mood.Night, 1.6f,
                    Pic("soft light", 500, 0, 1300),
                    AsOne(Pic(horse, 0, -120, 900), Clay("H/cheers/glad", 130, -140, 450)).At(-330, 0).Moves(60, 0, .2f, 1.4f))));
        // The party isn't one of the ten pages, so it goes in separately, and Fox's closing words
        // are set on the result.
        return WithCounter(scene, Birthday()).Ends("fox", "Surprise! H is for happy birthday, Horse!");
    }

    /// <summary>
    /// The five letters stand 230 apart from -460 to 460, centred on 0, and the plank under them
    /// reaches from -625 to 625; a sixth letter would need a new offset and a longer plank. Fox and
    /// Panda wear what they hid on their heads in V8, so a change there belongs here too. The cake
    /// follows Horse so that it stands in front of him.
    /// </summary>
    static Node Birthday() => View(Place.Party, Mood.Evening, 1.2f,
    [
        new Confetti(),
        .. new[] { "F", "G", "H", "I", "J" }.Select((letter, i) => Clay($"{letter}/cheers/glad", i * 230 - 460, 190, 260)),
        Plank(0, 185, 1250, 36),
        OnHead(Friend("fox", -760, Pose.Cheer, 1.1f, -450), Fish, .75f),
        OnHead(Friend("panda", 760, Pose.Cheer, 1.05f, -450), TheGrapes, .75f),
        Friend("pip", -440, Pose.Clap, .9f, -420), Friend("rabbit", 450, Pose.Clap, .85f, -420),
        Friend(horse, 0, Pose.Laugh, .95f, -430),
        Pic("🎂", 0, -330, 360).Floating(),
    ]);
}

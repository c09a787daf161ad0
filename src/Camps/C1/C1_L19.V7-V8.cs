/*
 * Builds two scenes of question pages: letters in the snow are brought what they need, then the
 * letters come to a party with their presents. In both, a page names its answer, and the Spot of
 * the same name carries the extra pieces for a right choice, while the page's other Spots carry
 * none. V7 rewrites the replies in the cards after its pages are built; V8 gives each page its
 * reply directly. Both draw the things through Thing, which takes pictures from the letters table,
 * and stand them on Ground.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

// In the snow each letter needs its present, and in the evening all come to Pip's birthday.
public sealed partial class C1_L19
{
    // No letter has the colour of what it is for.
    const string snowy = "#B57BE8";

    /// <summary>
    /// Works in two steps: By makes the pages round a C1_L19_V7 part, and then the part's cards,
    /// first object and cursor are filled in. The first page offers the cat alone; the other four
    /// offer three things each, with just one of them made by Found.
    /// </summary>
    public Node V7()
    {
        // A choice with no found pieces, so it is the wrong one. Measured from its middle at -200,
        // a height of 380 reaches from -390, which is Ground, up to -10.
        static Node Waits(string word, float x) => Spot(word, x, -200, 330, 380, Thing(word, x));
        // The right choice. Whatever is in waits is joined to the thing itself, so a letter that
        // must change its pose has the earlier pose there and the later one in found, as with
        // E/stands/up and E/carries/glad. An empty AsOne() stands for nothing to wait.
        static Node Found(string word, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(word, x, -200, 330, 380, AsOne(Thing(word, x), waits), found);
        // Each page's answer must be spelled exactly like the word given to Found. Times within a
        // page follow on from each other: the ball moves from .1 for .6, so it arrives at .7 with
        // its bounce, and the hat comes at .8.
        var scene = By(new C1_L19_V7 { isTutorial = true }, () => AskOnPages(Place.Snow, "pip",
            new("Look! Here is C. C is for cat.", "cat", View(Place.Snow, 1.3f, 0, 60,
                Clay($"C/waves/right/{snowy}", -400, Ground, 900),
                Found("cat", 420, AsOne(), Friend("🐈", 420, Pose.Jump, 1.05f, Ground).Moves(-400, -80, .1f, .5f).Does(Pose.Sleep, .6f), Pic("💤", -120, 240, 150).Comes(.8f)))),
            // It is just what the snowman needs.
            new("What begins with B?", "ball", View(Place.Snow, Mood.Evening, 1.5f,
                Clay($"B/waves/right/{snowy}", -660, Ground, 760),
                Oval(-230, -240, 400, 360, "#FFFFFF", "#C9D8F2"),
                Cord("#8A5A3C", 14, new(-400, -200), new(-500, -90)),
                Cord("#8A5A3C", 14, new(-60, -200), new(20, -90)),
                AsOne(new[] { -300, -230, -160 }.Select(y => Oval(-230, y, 38, 38, "#4A4F68"))),
                Waits("egg", 170), Waits("dog", 480),
                Found("ball", 770, AsOne(), Pic(Ball, 770, -230, 280).Moves(-230, 70, .1f, .6f).Turns(360, .1f, .6f).Sounds("fx:bounce", .7f), Pic("🎩", -230, 250, 240).Comes(.8f)))),
            new("What begins with E?", "egg", View(Place.Snow, Mood.Day, 1.8f,
                Waits("apple", -740),
                Found("egg", -420,
                    Clay("E/stands/up", 80, Ground, 800),
                    Clay("E/carries/glad", 80, Ground, 800), Pic("🪹", 80, 250, 400),
                    Pic(TheEgg, -420, -230, 290).Moves(80, 340, .1f, .5f).Leaves(.9f), Pic("🐣", 80, 350, 290).Comes(.9f).Sounds("fx:pop", .9f)),
                Waits("cat", 640))),
            new("What begins with A?", "apple", View(Place.Snow, Mood.Night, 1.4f,
                Waits("dog", -700), Waits("ball", -340),
                Found("apple", 20,
                    Clay($"A/cheers/{snowy}", 530, Ground, 860),
                    Clay($"A/carries/glad/{snowy}", 530, Ground, 780).Wobbles(4, .6f).Wobbles(4, 1.4f), Pic(Apple, 20, -220, 290).Moves(530, 290, .1f, .5f), Friend("🐛", 570, Pose.Wave, .5f, 360).Comes(.9f)))),
            // Who wants to be pulled?
            new("What begins with D?", "dog", View(Place.Snow, Mood.Evening, 1.7f,
                Waits("egg", 480), Waits("apple", 780),
                Found("dog", 120,
                    AsOne(Pic("🛷", -480, -220, 520).Floating(), Clay("D/sits/right", -480, -180, 600)),
                    AsOne(
                        Cord(Color.Red, 14, new(-290, -190), new(-60, -160), new(160, -150)),
                        Pic("🛷", -480, -220, 520).Floating(),
                        Clay("D/cheers/glad", -480, -180, 600),
                        Friend("🐕", 200, Pose.Run, 1.2f, Ground).FacingRight().AtIt()).Moves(260, 0, .1f, 2)))),
            // A letter is a wheel, too.
            new("What begins with C?", "cat", View(Place.Snow, Mood.Day, 1.5f,
                Waits("ball", -740),
                Found("cat", -400,
                    Clay($"C/stands/left/{snowy}", 80, Ground, 800),
                    Group("wheel", 80, -60, 0, 0, Pic($"clay letter/C/cheers/glad/{snowy}", 0, -20, 800).Floating(), Friend("🐈", 0, Pose.Cheer, .85f, -110).Floating()).Moves(420, -60, .4f, 2).Turns(-360, .4f, 2)),
                Waits("egg", 700)))));
        // The part was made inside the call to By, so it is fetched by its type. The exclamation
        // mark only quiets the compiler; a null here would fail at the loop below.
        var part = scene.Get<C1_L19_V7>()!;
        // Both texts have to be set before the audio, because Spoken is given the finished
        // descriptions.
        foreach (var card in part.cards)
        {
            // With the identifier "cat" this gives "C is for cat.", and so "Yes! C is for cat." or
            // "No, C is for cat.". An empty identifier would throw at [0].
            var line = $"{char.ToUpperInvariant(card._identifier[0])} is for {card._identifier}.";
            (card._rightdescription, card._wrongdescription) = ($"Yes! {line}", $"No, {line}");
            (card._rightaudio, card._wrongaudio) = (Spoken(card._rightdescription), Spoken(card._wrongdescription));
        }
        // Takes the first entry, so the list must already be filled.
        part.firstObj = part.cardTransList[0];
        // One expression does two things: the part keeps the finger as its cursor, and the same
        // node goes into the scene.
        scene.Add(part.cursorObj = Later(Finger()));
        return scene;
    }

    /// <summary>
    /// Friends are placed at this height directly, but pictures need an offset for their size:
    /// Thing sets a picture of 350 at -390 + 170 = -220, so that half its size reaches down to
    /// about the ground. Thing throws for a word that is neither cat, dog nor in letters.
    /// </summary>
    const float Ground = -390;

    /// <summary>What a letter is for, as it stands about.</summary>
    static Node Thing(string word, float x) => word switch
    {
        "cat" => Friend("🐈", x, Pose.Sit, .95f, Ground),
        "dog" => Friend("🐕", x, Pose.Sit, .95f, Ground),
        _ => Pic(letters.First(l => l.Word == word).Picture, x, Ground + 170, 350),
    };

    // Each letter comes in its own way, and its present is a surprise.
    public Node V8()
    {
        // A letter at the garden gate. Callers pass found pieces only for the letter the page asks
        // for; left out, the sequence is empty.
        static Node Guest(string letter, float x, params IEnumerable<IPiece?> found)
        {
            Node Stands() => Clay($"{letter}/stands", x, Ground, 680);
            // The area is 640 high round -90, from -410 to 230, so it takes in a letter that
            // stands on Ground at -390.
            return Spot(letter, x, -90, 430, 640, Stands(), found);
        }
        // Like Guest, but for a thing at the party. The page with the ball calls Spot itself,
        // because there the piñata must hang beside the ball from the start, and Present has room
        // for the thing only.
        static Node Present(string word, float x, params IEnumerable<IPiece?> found) =>
            Spot(word, x, -200, 340, 380, Thing(word, x), found);
        static Node Pip(float x, Pose pose = Pose.Cheer, float size = 1.2f) => Friend("pip", x, pose, size, Ground);

        // The ten pages go in pairs, a letter in the garden and then its present at the party,
        // from A to E. A new letter therefore needs two pages. On the ball page the sweets start
        // one after another, at .6 + i * .1: the first at .6, the fifth at 1.0.
        return WithCounter(AskOnPages(Place.Party, "pip",
            new("Apple, apple! Where is the A?", "A", View(Place.Garden, Mood.Day, 1.4f,
                Guest("E", -580),
                Guest("D", 590),
                Guest("A", 0, Clay("A/carries/glad", 0, Ground, 680), Pic(Apple, 0, 250, 250).Wobbles(8, .2f).Wobbles(8, .9f))), "Hello, A! Come in!"),
            new("A has a red present for me.", "apple", View(Place.Party, Mood.Day, 1.15f,
                Clay("A/waves/left", 690, Ground, 620),
                Present("ball", -660), Present("egg", 340),
                Present("apple", -160, Friend("pip", -160, Pose.Eat, 1.2f, Ground, Apple).Feels(Feeling.Surprised), Friend("🐛", 130, Pose.Wave, .6f, Ground).Comes(.5f))), "Oh! Somebody lives in it!"),
            new("b, b, ball! Where is the B?", "B", View(Place.Garden, 1.7f, 300,
                Guest("A", -10),
                Guest("C", 600),
                Guest("B", -600, AsOne(Pic(Ball, -600, -230, 330).Turns(-400, 0, 2.5f), Clay("B/cheers/glad", -600, -85, 520)).Bobs(0, 60, .3f, .6f).Bobs(0, 60, 1.1f, .6f))), "Careful, B!"),
            new("B has a present. Kick it!", "ball", View(Place.Party, 1.15f, 120,
                Clay("B/waves/left", 775, Ground, 520),
                Cord("#D9B98C", 10, new(440, 700), new(440, 330)),
                Present("cat", -720), Present("apple", 130),
                Spot("ball", -220, -200, 340, 380, AsOne(Thing("ball", -220), Pic("🪅", 440, 190, 380)),
                    Pip(-450), Pic(Ball, -220, -240, 280).Moves(290, 200, .1f, .4f).Moves(-190, -240, .5f, .5f).Sounds("fx:bounce", .5f),
                    Pic("🪅", 440, 190, 380).Wobbles(24, .5f).Wobbles(14, 1.1f),
                    AsOne(SideBySide(5, 70).Select((x, i) => Pic("🍬", 440 + x * .4f, 80, 140).Moves(450 + x, -330 + i % 2 * 80, .6f + i * .1f, .5f).Comes(.6f + i * .1f))))), "Look! It's raining sweets!"),
            new("Meow, meow! Where is the C?", "C", View(Place.Garden, Mood.Evening, 1.5f, -200,
                Guest("B", -600),
                Guest("E", 0),
                Guest("C", 590, Clay("C/cheers/glad", 590, Ground, 680), Friend("🐈", 590, Pose.Wave, .75f, -130).Floating().Comes(.2f))), "Two guests in one!"),
            new("C has a present. It says meow!", "cat", View(Place.Party, Mood.Evening, 1.15f, -120,
                Clay("C/waves/right", -680, Ground, 600),
                Present("dog", 690), Present("egg", -260),
                Present("cat", 220, Pip(220, Pose.Stand, 1.1f).Feels(Feeling.Surprised), Friend("🐈", 220, Pose.Sleep, .75f, 140).Comes(.2f))), "Shh! It's asleep on my head."),
            new("Woof, woof! Where is the D?", "D", View(Place.Garden, Mood.Evening, 1.8f, 100,
                Guest("C", 20),
                Guest("A", 620),
                Guest("D", -600, AsOne(
                    Cord(Color.Red, 14, new(-500, -20), new(-420, -60), new(-330, -110)),
                    Clay("D/waves/right", -690, -330, 600).Turned(-14).Floating(),
                    Friend("🐕", -330, Pose.Run, .95f, Ground).FacingRight().AtIt()).At(-700, 0).Moves(0, 0, .1f, .7f))), "Stop, dog! The party is here!"),
            new("D has a present. Woof!", "dog", View(Place.Party, Mood.Evening, 1.15f, 100,
                Clay("D/waves/right", -720, Ground, 600),
                Present("apple", -330), Present("cat", 30),
                Present("dog", 560, Pip(320, Pose.Laugh), Friend("🐕", 640, Pose.Wave, 1.25f, Ground).Feels(Feeling.Yummy))), "It's licking my face!"),
            new("Our last guest is E. Hello!", "E", View(Place.Garden, Mood.Night, 1.4f, 200,
                Guest("D", -600),
                Guest("E", 0, AsOne(Pic("🎈", -110, 320, 240), Pic("🎈", 110, 330, 240), Clay("E/carries/glad", 0, -240, 600).Floating()).Bobs(0, 60, .2f, 1).Bobs(0, 60, 1.2f, 1)),
                Guest("B", 600)), "E can fly!"),
            new("E has a present. Crack!", "egg", View(Place.Party, Mood.Night, 1.15f,
                Clay("E/waves/left", 690, Ground, 600),
                Present("ball", -700), Present("apple", 300),
                Present("egg", -200, Pip(-420, Pose.Mouth).Feels(Feeling.Surprised).Looks(8, 0), Pic("🐣", 0, Ground + 170, 380).Comes(.2f).Sounds("fx:pop", .2f))), "It looks like me!")),
            PipBlows()).Ends("bear", "Happy birthday! Blow, Pip, blow!");
    }

    /// <summary>
    /// The closing picture, handed to WithCounter after the pages. Letters stand in table order,
    /// 194 apart and every other one 30 higher: A at 60 and -390, B at 254 and -360, and so on to E
    /// at 836. The puff of air at -510 lies between Pip at -755 and the cake at -290.
    /// </summary>
    static Node PipBlows() => View(Place.Garden, Mood.Night, 1.4f, 0, 0,
        new Confetti(),
        Pic("soft light", -290, 160, 1200),
        // A C that touches its neighbour is read as an O.
        AsOne(letters.Select((l, i) => Clay($"{l.Letter}/stands/glad", 60 + i * 194, Ground + i % 2 * 30, 340))),
        Grown(Grows.Cake, "pip", -290, -470, 1.6f),
        Friend("pip", -755, Pose.Mouth, 1.25f, -440).Looks(8, 3),
        Pic("💨", -510, 20, 210).Mirrored().Comes(.3f));
}

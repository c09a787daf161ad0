/*
 * Builds complete sample scenes for a sound game, a code against the clock and two games with
 * limited misses. Each builder makes its part first, because cards and buttons are wired to that
 * part's methods, then fills in questions and nodes and sets everything into a scene. Nodes that a
 * part switches by itself are both stored in its fields and added to the scene, and children are
 * found by name, so those names must match what the part looks for.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>A sound comes again and again until the child taps what makes it: <c>HearAndGuess(("drum", "🥁", "fx:drumroll"), …)</c>.</summary>
    public static Node HearAndGuess(params IReadOnlyList<(string Name, Sprite Picture, Clip Sound)> things)
    {
        const string phrase = "Listen! What is it?";
        // Shares a row 1380 wide with gaps of 30: six things get 200 each, while three would get
        // 430 and are held at 290.
        var size = Math.Min(290, 1380f / things.Count - 30);
        var part = Script(new CardGuessPart { guessText = phrase, guessclip = Spoken(phrase), loopAudio = new Speaker { Loop = true } });
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture, _rightdescription = $"Yes! It is {Article(t.Name)}.", _rightaudio = Spoken($"Yes! It is {Article(t.Name)}.") })];
        // Centred on the board: three things stand 320 apart, at -320, 0 and 320 from its middle.
        // Calls does the wiring here, because CardGuessPart.UpdatePanel passes false for it.
        part.cardTransList = [.. things.Select((t, i) => ItemNode(t.Name, size, size, BoardMiddle.X + (i - (things.Count - 1) / 2f) * (size + 30), -120).Calls(part.buttonCallBack))];
        // Asked from the second thing on, with the first at the end, so the leftmost card isn't
        // the first answer. At least one thing is needed, or things[0] throws.
        part.problems = [.. things.Skip(1).Append(things[0]).Select(t => new Question { _answer = t.Name, _questionAudio = t.Sound })];
        return On(Lesson.Here, Scene(part, [Host(), Group("radio", BoardMiddle.X, 240, 340, 340, part.loopAudio, Big("📻", 0, 0, 340)), .. part.cardTransList]));
    }

    /// <summary>
    /// Goes by spelling in lower case: "apple" gives "an apple", "drum" gives "a drum", and a name
    /// ending in s, such as "scissors", stays bare. An empty name throws.
    /// </summary>
    static string Article(string noun) => noun.EndsWith('s') ? noun : $"{("aeiou".Contains(noun[0]) ? "an" : "a")} {noun}";

    static readonly string[] numbers = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine"];

    /// <summary>Bear sleeps, and the alarm clock will ring unless the child taps its code in time: <c>StopTheClock("314", "265")</c>.</summary>
    public static Node StopTheClock(params IReadOnlyList<string> codes)
    {
        var clock = Clock(12, 0, 0, 0, 330);
        // The ticking is also the time limit, since StartTimer waits for timerClip and turns the
        // hand for its length. The code "314" is asked as "three, one, four" and has the answer
        // "3,1,4". Codes need three digits from 1 to 9: there is no card for 0, and other
        // characters fall outside numbers.
        var part = Script(new ThreeTapTimedPart
        {
            timerClip = "tune@marimba:" + string.Join(' ', Enumerable.Range(0, 14).Select(i => i % 2 == 0 ? "C5:1" : "G4:1")),
            bombClip = "tune@bell:C6:0.1 E6:0.1 C6:0.1 E6:0.1 C6:0.1 E6:0.1 C6:0.1 E6:0.1",
            rightClip = "fx:win",
            ss = clock["minute"],
            problems = [.. codes.Select(code => Ask($"The code is {string.Join(", ", code.Select(c => numbers[c - '0']))}.", string.Join(',', code.ToCharArray())))],
        });
        part.bomb = Group("clock", -130, 265, 330, 330, Named("standard", clock),
            Later("anim", Group("anim", 0, 0, 360, 360, Pic("⏰", 0, 0, 360), new Animator { Motions = [new() { Length = .2f, Loop = true, Tracks = [Track.Of("⏰", Moves.Turn, (0, -9), (.1f, 9), (.2f, -9))] }] })));
        // Act shows the child whose name it is given and hides the others, so these three names
        // are fixed.
        part.character = Group("sleeper", -640, 0, 500, 900,
            Named("stand", Friend("bear", 0, Pose.Sleep)), Later("animright", Group("dreams", 0, 0, 500, 900, Friend("bear", 0, Pose.Sleep), Pic("💤", 60, 30, 170, new Springy()))), Later("animwrong", Friend("bear", 0, Pose.Think)));
        // Hands back the panel for the scene and, through text, the label inside it, which the
        // part writes tapped numbers to.
        Node Screen(float x, out Label text)
        {
            var label = Text("0", 130, 0, 0, 150, 170, Color.Yellow, weight: 800);
            text = label.Get<Label>()!;
            return Panel("screen", x, 300, 160, 180, Color.Ink, label);
        }

        Node[] screens = [Screen(260, out part.fistTxt!), Screen(440, out part.secondTxt!), Screen(620, out part.thirdTxt!)];
        part.cards = [.. Enumerable.Range(1, 9).Select(i => new Card { _identifier = $"{i}" })];
        // Three columns and three rows from the top left: index 5, the card "6", has column 2 and
        // row 1, so it lies at 635, -55.
        part.cardTransList = [.. part.cards.Select((c, i) => WordCard(c._identifier, 175, 145, 245 + i % 3 * 195, 110 - i / 3 * 165))];
        return On(Place.Bedroom, Scene(part, [part.character, part.bomb, .. screens, .. part.cardTransList]));
    }

    /// <summary>The sun sleeps, and wakes up a little with every miss; after so many the night is over, and the game begins anew. With none to spare, a boat is at stake.</summary>
    public static Node Careful(IReadOnlyList<Word> words, int misses = 5) => misses == 0 ? Boat(words) : SleepingSun(words, misses);

    static Node SleepingSun(IReadOnlyList<Word> words, int misses)
    {
        Sprite[] faces = ["😪", "🥱", "😑", "😐", "🙁", "😕", "😯", "😮", "😲"];
        var face = Pic("😴", 0, 0, 250);
        var part = Script(new BombOneTapPart { _wrongClip = "fx:wrong", _bombCount = 14 - misses });
        part._bombAnim = face.Add(new BombAnim { anim_interval = .6f, explodes = ["😲", "😄", "😁"] });
        // Two pictures for each of 15 stages. With 5 misses _bombCount is 9, so stages 0 to 9
        // sleep and 10 to 14 take faces 0, 1, 3, 5 and 7, spread by whole-number division. Misses
        // should lie between 1 and 14, so that the count starts within the stages.
        for (var stage = 0; stage <= 14; stage++)
            part._bombAnim.charSprites.AddRange(stage <= part._bombCount ? ["😴", "😴"] : [faces[(stage - part._bombCount - 1) * faces.Length / misses], stage == 14 ? "😮" : "😪"]);
        var scene = Quiz(part, words, CardsBelow(words), CardOf, Host(), Group("sun", BoardMiddle.X, 265, 430, 430, Pic("☀️", 0, 0, 430), face));
        // Quiz has already given the scene a backdrop, which must go before the night one is
        // added.
        scene.Remove(scene.Get<Backdrop>()!);
        scene.Add(new Backdrop(Place.Hills, Mood.Night));
        scene.Add(part._tryAgain = TryAgain("🌞", part));
        return scene;
    }

    static Node Boat(IReadOnlyList<Word> words)
    {
        var part = Script(new ShipOneTapPart { bombClip = "fx:splash" });
        // The tracks move the inner "hull", found by its name, while the group around it keeps its
        // place. The hull tilts first, sinks from .3 on and fades from .8 on.
        part.shipObj = Group("boat", BoardMiddle.X, 100, 340, 340, Group("hull", 0, 0, 340, 340, Pic("⛵", 0, 0, 340)), new Animator
        {
            First = "-",
            Motions = [new() { Name = "sink", When = "down", Length = 1.6f, Tracks = [Track.Of("hull", Moves.Turn, (0, 0), (.6f, -50)), Track.Of("hull", Moves.Y, (.3f, 0), (1.6f, -260)), Track.Of("hull", Moves.Opacity, (.8f, 1), (1.6f, 0))] }],
        });
        part.birdObj = Group("bird", BoardMiddle.X + 330, 330, 170, 170, Later("birddown", Pic("🦆", 0, -300, 170)), Named("birdfly", Pic("🐦", 0, 0, 170)));
        // Falls from 160 above the middle of its group to 170 below it in one second, which brings
        // it down to the boat.
        part.bomb = Later("coconut", Group("coconut", BoardMiddle.X, 330, 150, 150, Pic("🥥", 0, 0, 150), new Animator { Motions = [new() { Length = 1, Tracks = [Track.Of("🥥", Moves.Y, (0, 160), (1, -170))] }] }));
        var scene = On(Place.Sea, Quiz(part, words, CardsBelow(words), CardOf, Host(), part.shipObj, part.birdObj, part.bomb));
        scene.Add(part._tryAgain = TryAgain("🛟", part));
        return scene;
    }

    static Node[] CardsBelow(IReadOnlyList<Word> words)
    {
        // Five words get 246 each, and four or fewer the full 250. No words give an empty row.
        var size = Math.Min(250, 1380f / words.Count - 30);
        return [.. words.Select((w, i) => PictureCard(w.Text, BoardMiddle.X + (i - (words.Count - 1) / 2f) * (size + 30), -140, size, size))];
    }

    static Node TryAgain(Sprite picture, BombOneTapPart part) => Later(Cover("again", Color.Ink.Fade(.45f),
        Panel("card", 0, 40, 760, 620, Color.White, new Springy(), Pic(picture, 0, 90, 330), TextButton("try again", "Try again!", 0, -190, 460, 140, Color.Green, part.OnClickTryAgain))));
}

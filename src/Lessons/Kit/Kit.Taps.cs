using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Buttons and dialogues.
public static partial class Kit
{
    /// <summary>A button that carries its name, or a picture, and the marks of an answer.</summary>
    public static Node AnswerButton(string name, float x, float y, float width = 330, float height = 130, Color? color = null, Sprite? picture = null)
    {
        var button = TextButton(name, name, x, y, width, height, color ?? Color.Blue, picture: picture);
        // Long words need the room at the sides.
        button["text"].Size += new Vector2(height * .4f, 0);
        button.Add(RightMark(width, height));
        button.Add(WrongSign(height * .8f));
        return button;
    }

    /// <summary>Pictures are told one after the other and then asked for. Each has its name on a button below it; either may be touched.</summary>
    public static Node TellAndAsk(IReadOnlyList<Word> words)
    {
        // The questions come in another order than the sentences.
        Word[] asked = [.. Mixed(words, words.Count)];
        string[] lines = [.. words.Select(w => w.Sentence), .. asked.Select(w => w.Question)];
        var part = Script(new IntroTapPart
        {
            introSectionCount = words.Count - 1,
            answerList = [.. asked.Select(w => w.Text)],
            isButtonGroup = true,
        });
        Tell(part, lines);
        // Many words, and long ones, take two rows: names stay readable, and pictures large.
        float Wide(int columns) => Math.Min(430, 1400f / columns - 36);
        float Letters(float width) => OneSize(words.Select(w => w.Text), width - 40, 60);
        var inOneRow = words.Count <= 4 && Letters(Wide(words.Count)) == 60;
        var columns = inOneRow ? words.Count : (words.Count + 1) / 2;
        var width = Wide(columns);
        var (height, tall) = inOneRow ? (Math.Min(400, width), 130) : (260, 110);
        Vector2 Place(int i)
        {
            var inRow = Math.Min(columns, words.Count - i / columns * columns);
            return new(195 + (i % columns - (inRow - 1) / 2f) * (width + 36), inOneRow ? 110 : 335 - i / columns * 415);
        }
        var scene = Scene(part, words.Select((word, i) =>
        {
            var card = Panel(word.Text, Place(i).X, Place(i).Y, inOneRow ? height : width, height, Color.White, RightMark(inOneRow ? height : width, height), Pic(word.Picture, 0, 0, height * (inOneRow ? .72f : .84f)), WrongSign(height * .6f));
            card["right"].Active = i == 0;
            return card.Calls(part.buttonCallBack);
        }));
        scene.Add(Later(Group("buttons", 0, 0, World.Width, World.Height, words.Select((word, i) =>
        {
            var button = AnswerButton(word.Text, Place(i).X, Place(i).Y - height / 2 - tall * .55f, width, tall).Calls(part.buttonCallBack);
            button["text"].Get<Label>()!.FontSize = Letters(width);
            return button;
        }))));
        scene.Add(Host());
        return On(Lesson.Here, scene);
    }

    /// <summary>Before a card quiz begins, a pointer taps the first answer: "cat", or "cat,dog" where there are several. The line should last four seconds, as the pointer does.</summary>
    public static Node WithTutorial(Node scene, string line, string answer)
    {
        var part = scene.Get<CardQuizPart>()!;
        part.isTutorial = true;
        part.problems = [Ask(line, answer), .. part.problems];
        Node[] cards = [.. answer.Split(',').Select(name => part.cardTransList[Find(part.cards, name)])];
        part.firstObj = cards[0];
        if (part is TwoTapPart two) two.secondObj = cards[1];
        if (part is ThreeTapPart three) three.thirdObj = cards[2];
        part.cursorObj = scene.Add(Pic("👆", 0, -240, 170));
        return scene;
    }

    // Dialogues.

    /// <summary>
    /// Friends talk: who, what, and perhaps a picture of what it is about, which shows in a bubble above the one who speaks. A question leads on to its answer by itself.
    /// </summary>
    public static Node Dialogue(params IReadOnlyList<(string Who, string Line, Sprite? About)> lines) => Talk(Script(new TalkPart()), lines);

    /// <summary>The same with a script of its own, and with what shows after the talk.</summary>
    public static Node Talk(TalkPart part, IReadOnlyList<(string Who, string Line, Sprite? About)> lines, Node? then = null)
    {
        part.talks = [.. lines.Select(l => Turn((l.Who, l.Line)))];
        for (var i = 0; i < lines.Count - 1; i++) part.talks[i].keepPlaying = lines[i].Line.EndsWith('?');
        string[] friends = [.. lines.Select(l => NameOf(l.Who)).Distinct()];
        float PlaceOf(string who) => (Array.IndexOf(friends, who) - (friends.Length - 1) / 2f) * (friends.Length == 2 ? 1160 : 1560f / friends.Length);
        var scene = Scene(part, lines.Select(line => Group("page", 0, 0, World.Width, World.Height, line.About is null ? null : Bubble(line.About, PlaceOf(NameOf(line.Who)), friends.Length == 2))));
        scene.Add(Later(Group("EndFrame", 0, 0, World.Width, World.Height, new PopUp(), Pic("💛", 0, friends.Length == 2 ? 130 : 350, 260))));
        foreach (var who in friends) scene.Add(Friend(who, PlaceOf(who), size: friends.Length == 2 ? 1.05f : .82f));
        if (then is not null) scene.Add(then);
        return On(Lesson.Here, scene);
    }

    // Between two friends there is room; above more of them it has to be smaller.
    static Node Bubble(Sprite about, float x, bool isBetween)
    {
        var side = MathF.Sign(x);
        var (width, height) = isBetween ? (520f, 430f) : (330f, 270f);
        // The label hangs in the upper left corner.
        var at = isBetween ? side * 70 : Math.Max(x, -445);
        return Group("bubble", at, isBetween ? 170 : 350, width, height, new PopUp(),
            Pill("tail 1", isBetween ? side * width * .52f : x - at + 20, -height * .46f, 62, 62, Color.White),
            Pill("tail 2", isBetween ? side * width * .62f : x - at + 34, -height * .6f, 36, 36, Color.White),
            Panel("cloud", 0, 0, width, height * .94f, Color.White, Pic(about, 0, 0, height * .72f)));
    }
}

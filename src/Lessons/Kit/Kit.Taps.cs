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
}

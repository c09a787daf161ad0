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

    /// <summary>Answer buttons side by side. Each tells the part its own name.</summary>
    public static Node ButtonPanel(IntroTapPart part, IReadOnlyList<string> answers, float y = -140)
    {
        var width = Math.Min(400, 1640f / answers.Count - 45);
        return Group("buttons", 0, y, 1700, 150, [new Row { Spacing = new(45, 0) }, .. answers.Select(answer => AnswerButton(answer, 0, 0, width).Calls(part.buttonCallBack))]);
    }

    /// <summary>Pictures in a row are told one after the other and then asked for. Each has its name on a button below it; either may be touched.</summary>
    public static Node TellAndAsk(IReadOnlyList<Word> words)
    {
        // The questions come in another order than the sentences.
        Word[] asked = [.. Mixed(words, words.Count)];
        string[] lines = [.. words.Select(w => w.Sentence), .. asked.Select(w => w.Question)];
        var part = new IntroTapPart
        {
            introSectionCount = words.Count - 1,
            answerList = [.. asked.Select(w => w.Text)],
            isButtonGroup = true,
        };
        Tell(part, lines);
        var width = Math.Min(400, 1640f / words.Count - 45);
        var scene = Scene(part, words.Select((word, i) =>
        {
            var card = Panel(word.Text, (i - (words.Count - 1) / 2f) * (width + 45), 160, width, width, Color.White, RightMark(width, width), Pic(word.Picture, 0, 0, width * .72f), WrongSign(width * .6f));
            card["right"].Active = i == 0;
            return card.Calls(part.buttonCallBack);
        }));
        scene.Add(Later(ButtonPanel(part, [.. words.Select(w => w.Text)])));
        return scene;
    }

    /// <summary>Before a card quiz begins, a pointer taps the first answer. The line should last four seconds, as the pointer does.</summary>
    public static Node WithTutorial(Node scene, string line, string answer)
    {
        var part = scene.Get<CardQuizPart>()!;
        part.isTutorial = true;
        part.problems = [Ask(line, answer), .. part.problems];
        part.firstObj = part.cardTransList[Find(part.cards, answer)];
        part.cursorObj = scene.Add(Pic("👆", 0, -170, 170));
        return scene;
    }

    // Dialogues.

    /// <summary>Who speaks, and with which voice.</summary>
    public sealed record Speaking(Sprite Face, string Voice);

    /// <summary>
    /// Two friends talk. Each line shows in a bubble what it is about, and a light glows behind the one who speaks. A question leads on to its answer by itself.
    /// </summary>
    public static Node Dialogue(Speaking left, Speaking right, params (Speaking Who, string Line, Sprite About)[] lines)
    {
        var part = new TalkPart { talks = [.. lines.Select(l => Turn((l.Who.Voice, l.Line)))] };
        for (var i = 0; i < lines.Length - 1; i++) part.talks[i].keepPlaying = lines[i].Line.EndsWith('?');
        return Scene(part, [.. lines.Select(line =>
        {
            var side = line.Who == left ? -1 : 1;
            return Group("page", 0, 30, 1700, 700,
                Glow(side * 560),
                Figure(left.Face, -560, 0, 440),
                Figure(right.Face, 560, 0, 440),
                Group("bubble", side * 60, 170, 460, 400, new PopUp(),
                    Pill("tail 1", side * 225, -170, 60, 60, Color.White),
                    Pill("tail 2", side * 270, -225, 34, 34, Color.White),
                    Panel("cloud", 0, 0, 440, 360, Color.White, new Hop(), Pic(line.About, 0, 0, 250))));
        }), Later(Group("EndFrame", 0, 30, 1700, 700, new PopUp(), Figure(left.Face, -280, 0, 440), Figure(right.Face, 280, 0, 440), Figure("💛", 0, 230, 200)))]);
    }

    static Node Glow(float x) => Later(Group("mouth", x, 0, 540, 540,
        new Animator { Motions = [new() { Name = "speak", Length = .7f, Loop = true, Tracks = [Track.Of("light", Moves.Scale, (0, .9f), (.35f, 1), (.7f, .9f))] }] },
        Pill("light", 0, 0, 520, 520, "#FFF3B8D0")));
}

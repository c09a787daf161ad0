/*
 * Builds a missing-letter exercise and a letter-tracing exercise, both about words with s, n or c
 * by the sea and in the park. V5 keeps its sounds, sprites and pages in step by position: the four
 * words come once to be heard and once to be completed. V7 pairs three tracings with three scenes,
 * each in a state before and a state after.
 */
namespace Kestova.Camps;

public sealed partial class C3_L10
{
    // Each word is a picture of its own, and its letter is missing there.
    public Node V5()
    {
        (string Word, string Gap, string Letter, Sprite Picture, string Line, Func<Node> Page)[] words =
            [
                ("sand", "_and", "s", "sand", "Sand. I like to play in the sand.", () => View(new(Place.Beach), 1.4f, 0, 100,
                    Friend("pip", -480, Pose.Cheer, 1.1f, -260).Feels(Feeling.Laughs),
                    Pic("sand", -480, -220, 900).Floating(),
                    Friend("snail", 420, Pose.Cheer, .6f, -340))),
                ("nest", "ne_t", "s", "🪺", "Nest. The bird has a nest.", () => View(new(Place.Garden), 1.6f, 200, -60,
                    Near("bough", -420, -260, 1300),
                    Friend("🐦", -470, Pose.Sit, 1.1f, 10).Floating(),
                    Pic("🪺", -470, -90, 620).Floating())),
                ("stone", "sto_e", "n", "🪨", "Stone. The stone is hard.", () => View(new(Place.Park, Mood.Evening), 1.4f, 200, 60,
                    Friend("fox", -620, Pose.Jump, 1.15f, -400).FacingRight().Feels(Feeling.Surprised),
                    Pic("🪨", -180, -230, 420),
                    Pic("💫", -380, -130, 170).Floating().Comes(.4f))),
                ("bucket", "bu_ket", "c", "🪣", "Bucket. My bucket is blue.", () => View(new(Place.Beach, Mood.Evening), 1.5f, -200, 100,
                    Friend("mouse", -470, Pose.Cheer, 1.5f, -140).Floating().Feels(Feeling.Happy),
                    Pic("🪣", -470, -160, 720))),
            ];
        var picture = new Picture("sand") { Touchable = false };
        // Both labels lie in exactly the same place, so the whole word in green can stand where
        // the word with the gap stood.
        var (gap, whole) = (Text("", 140, 90, 0, 640, 190, weight: 800), Text("", 140, 90, 0, 640, 190, Color.Green, weight: 800));
        // The part is made before the panels because the letter cards need its buttonCallBack. The
        // 3 is one less than the four words introduced, just as V2 has 4 for five lines, so it
        // changes with the number of words.
        var part = new C3_L10_V5
        {
            introSectionCount = 3,
            answerList = [.. words.Select(w => w.Letter)],
            _image = picture,
            putText = gap.Get<Label>(),
            correctTxt = whole.Get<Label>(),
            rightAudio = Spoken("That's right."),
            wrongAudio = Spoken("No, that's not right."),
        };
        // Eight sprites, the four words twice over, to match the four introductions and four
        // questions in problems.
        part._sprites = [.. words.Concat(words).Select(w => w.Picture)];
        part.problems =
        [
            .. words.Select(w => Ask(w.Line)),
            .. words.Select(w => new Question
            {
                _questionText = w.Gap,
                _questionAudio = Spoken($"{w.Word}. Which letter is missing?"),
                _answer = w.Word,
            }),
        ];
        part.textPanel = Later(Panel("word", 370, 320, 880, 200, Color.White, Group("picture", -330, 0, 160, 160, picture), gap, whole));
        // Zip pairs letters with positions and stops at the shorter list, so a fifth card also
        // needs SideBySide(5, …). Cards 190 wide at steps of 215 leave gaps of 25, and all four
        // take 835 of the 900. The t is a decoy, while s answers two words.
        part.letterPanel = Later(Group("letters", 370, 100, 900, 190,
        [
            .. new[] { "n", "s", "t", "c" }.Zip(
                SideBySide(4, 215),
                (letter, x) => Panel(letter,
                    x, 0, 190, 190, Color.Yellow,
                    RightMark(190, 190),
                    Text(letter, 130, 0, 8, 180, 180, weight: 800),
                    WrongSign(110)).Calls(part.buttonCallBack)),
        ]));
        // Page is a function, called twice per word, so the introduction and the question get
        // separate nodes. Only the first page is there from the start.
        return Scene(part,
            new Node("pages") { With = { new PagesOfLines(), words.Concat(words).Select((w, i) => i == 0 ? w.Page() : Later(w.Page())) } }.Fill(),
            part.textPanel, part.letterPanel);
    }

    // What begins with the letter is what somebody there needs.
    public Node V7()
    {
        // Fixes zoom and position, so that between the two pictures of a pair only the hour and
        // the animals change.
        static Node Beach(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Beach, hour), 1.25f, -100, 100, with);
        // The pictures in In follow the order of the tracings: sand for the crab, sun for the cat,
        // a slide for the snail. Adding a tracing means adding a pair.
        var scene = Tracing(
            ("s", Taught("sand", "s, s, sand!")),
            ("s", new("sun", "☀️", "s, s, sun!", "")),
            ("S", Taught("slide", "s, s, slide!"))).In(
                (Beach(Mood.Day, Friend("🦀", 680, Pose.Sit, .9f, -380).Feels(Feeling.Sad)), Beach(Mood.Day, Friend("🦀", 680, Pose.Dance, .9f, -380))),
                (Beach(Mood.Rain, Friend("🐈", 680, Pose.Sit, .9f, -380).Feels(Feeling.Sad), Pic("☂️", 690, 130, 420).Floating()), Beach(Mood.Day, Friend("🐈", 680, Pose.Lie, .9f, -380))),
                (Beach(Mood.Evening, Friend("snail", 680, Pose.Stand, .8f, -380)), Beach(Mood.Evening, Friend("snail", 560, Pose.Cheer, .5f, 230).Floating().Moves(860, -330, .4f, 1.8f))));
        // The paper exists only once In has built the scene, so it is coloured afterwards. Without
        // a Shape on it this line would throw.
        scene["paper"].Get<Shape>()!.Color = "#F6D58B";
        scene.Below<LetterGuide>()!.Tint = "#E0B565";
        return scene;
    }
}

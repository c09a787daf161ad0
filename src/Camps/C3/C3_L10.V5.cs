/*
 * Builds a lesson in which four words are first told with a picture and then shown with a letter
 * missing. One table of words feeds the answers, sprites, problems and pages. The last three hold
 * eight entries, the told words first and the asked ones after them in the same order, so that one
 * index fits them all. The panels with the word and the letters start out hidden and stand to the
 * right, which is why the asked pictures are drawn at x -520.
 */
namespace Kestova.Camps;

public sealed partial class C3_L10
{
    // Each word is a picture of its own. Its letter stands about there, and something happens as soon as it is found.
    public Node V5()
    {
        // Told in the middle, and asked beside the letters.
        (string Word, Sprite Picture, string Gap, string Letter, string Line, Func<float, Node> Told, Func<Node> Found)[] words =
            [
                ("sand", TheSand, "_and", "s", "<by=pip>Sand. I like to play in the sand.",
                    x => View(Place.Beach, 1.6f, 300, 220, Friend("pip", x, Pose.Cheer, 1.3f, -220).Feels(Feeling.Laughs), Pic(TheSand, x, -150, 840)),
                    () => View(Place.Beach, 1.6f, 300, 220, Pic(finished, -430, -20, 720), Friend("pip", -790, Pose.Dance, 1, -380).FacingRight())),
                ("nest", "🪺", "ne_t", "s", "Nest. The bird has a nest.",
                    x => View(Place.Garden, 1.6f, 400, 100,Near("bough", x + 60, -260, 1200), Friend("🐦", x, Pose.Sit, 1.2f, 10).Floating(), Pic("🪺", x, -100, 640)),
                    () => View(Place.Garden, 1.6f, 400, 100,Near("bough", -460, -260, 1200), Pic("🪹", -520, -100, 640), Friend("🐦", -320, Pose.Fly, .9f, 90).Floating(),
                        AsOne(SideBySide(3, 170).Select((x, i) => Friend("🐥", x - 520, Pose.Cheer, .5f, -60).Comes(i * .1f))))),
                ("stone", Stone, "sto_e", "n", "Stone. The stone is hard.",
                    x => View(Place.Park, Mood.Evening, 1.5f, 400, 60,Friend("fox", x - 160, Pose.Run, 1.2f, -380).FacingRight(), Pic(Stone, x + 200, -190, 460)),
                    () => View(Place.Park, Mood.Evening, 1.5f, 400, 60,Pic(Stone, -360, -190, 460), Friend("fox", -670, Pose.SitOnTheGround, 1.15f, -400).FacingRight().Feels(Feeling.Surprised),
                        Pic("💫", -640, 200, 240).Comes(.1f), Friend("snail", -360, Pose.Cheer, .9f, 10).Floating())),
                ("bucket", Bucket, "bu_ket", "c", "<by=mouse>Bucket. My bucket is blue.",
                    x => View(Place.Beach, Mood.Evening, 1.6f, 300, 220, Friend("mouse", x, Pose.Cheer, 1.5f, -160).Floating().Feels(Feeling.Happy), Pic(Bucket, x, -150, 640)),
                    () => View(Place.Beach, Mood.Evening, 1.6f, 300, 220, Pic("splash", -330, -230, 500), Pic(Bucket, -660, -220, 460).Turned(80), Friend("mouse", -350, Pose.Cheer, 1.2f, -250).Feels(Feeling.Laughs))),
            ];
        var picture = new Picture(TheSand) { Touchable = false };
        // Two labels of equal size in the same spot: one for the word with its gap, and a green
        // one for the whole word.
        var (gap, whole) = (Text("", 150, 90, 0, 640, 190, weight: 800), Text("", 150, 90, 0, 640, 190, Color.Green, weight: 800));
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
        // The words come twice, because each is told and later asked: index 1 and index 5 are both
        // the nest.
        part._sprites = [.. words.Concat(words).Select(w => w.Picture)];
        // The answer here is the whole word, while the missing letter is in answerList: "ne_t"
        // goes with "nest" here and with "s" there.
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
        part.textPanel = Later(Panel("word", 330, 290, 900, 210, Color.White, Group("picture", -330, 0, 170, 170, picture), gap, whole));
        // Each tile bears its letter as its name, so a letter used in answerList needs a tile
        // here. The t belongs to none of the gaps. Zip pairs letters with positions, so a fifth
        // letter also needs a 5 in SideBySide.
        part.letterPanel = Later(Group("letters", 400, -180, 1100, 400,
        [
            .. new[] { "n", "s", "t", "c" }.Zip(
                SideBySide(4, 250),
                (letter, x) => Group(letter, x, 0, 240, 360, new Shape { Color = Color.Clear }, ClayLetters.Clay(letter, 0, -180, 350), RightMark(240, 360), WrongSign(130)).Calls(part.buttonCallBack)),
        ]));
        // Told is a function because each picture is needed twice, as separate nodes: in the
        // middle and at -520. Whole puts the hidden outcome beside the asked picture and hands
        // WhenWhole the green label, so the part must have its correctTxt before the pages are
        // built.
        return Scene(part,
            new Node("pages") { With = { new PagesOfLines(), words.Select((w, i) => i == 0 ? w.Told(0) : Later(w.Told(0))), words.Select(w => Later(Whole(w.Told(-520), w.Found()))) } }.Fill(),
            part.textPanel, part.letterPanel);

        // What comes of it is seen while the word is there without its gap.
        Node Whole(Node before, Node found) => new Node("asked") { With = { new WhenWhole { word = part.correctTxt!, found = found }, before, Later(found) } }.Fill();
    }
}

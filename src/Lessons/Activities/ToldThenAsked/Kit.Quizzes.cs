/*
 * Builds a scene that tells a sentence for each word and then asks about the words in mixed order.
 * TellAndTest fills the part with questions, replies and the number of told sections, then lays
 * out the pages in the order the part counts them, with the answer panel last. With one picture
 * the board serves throughout; otherwise CardsOn makes the answer cards.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// A story first, then questions about it.
public static partial class Kit
{
    /// <summary>The words are told; then each question has a shadow to look at, and every right answer is told once more.</summary>
    /// <param name="onePicture">Everything happens on the board, and no shadows help.</param>
    public static Node TellAndTest(IReadOnlyList<Word> words, bool onePicture = false, IntroTestPart? part = null)
    {
        part ??= onePicture ? Script(new IntroFixTestPart()) : Script(new IntroTestPart());
        part.isRepeat = true;
        // Mixed once and kept: questions, replies and shadows share this order by index, while the
        // telling keeps that of words.
        Word[] asked = [.. Mixed(words, words.Count)];
        part.problems = [.. asked.Select(w => Ask(w.Question, w.Text, "Not quite. Look again."))];
        part.rightStringList = [.. asked.Select(w => $"Yes! {w.Sentence}")];
        part.rightAudioList = Spoken(part.rightStringList);
        if (onePicture)
        {
            Tell(part, ["Look and listen!", .. words.Select(w => w.Sentence)]);
            // One more than the words, because the opening line has a section too: the friend
            // alone.
            part.introSectionCount = words.Count + 1;
            var answers = StageFor(words);
            // The card bears the same text that Ask got as the answer.
            foreach (var (card, word) in answers.Cards.Zip(words)) Named(word.Text, card).Calls(part.buttonCallBack);
            part.testPanel = Later(Group("answers", 0, 0, World.Width, World.Height, [answers.Scenery, .. answers.Cards]));
            return On(Lesson.Here, Scene(part,
            [
                Group("friend", 0, 0, World.Width, World.Height, Host()),
                .. words.Select(w => Later(Group("section", 0, 0, World.Width, World.Height, Board(),
                    Group("told", BoardMiddle.X, BoardMiddle.Y, 1300, 480, new Springy(), Pic(w.Picture, -260, 0, 420), Text(w.Text, 110, 300, 0, 620, weight: 800))))),
                part.testPanel,
            ]));
        }
        Tell(part, [.. words.Select(w => w.Sentence)]);
        part.introSectionCount = words.Count;
        part.testPanel = CardsOn(-120);
        return On(Lesson.Here, Scene(part,
        [
            .. words.Select(TellPage),
            .. asked.Select(w => Later(Group("question", 0, 0, World.Width, World.Height, Host(), Panel("shadow", 195, 260, 400, 350, Color.White, new Springy(), ShadowOf(w.Picture, 290))))),
            part.testPanel,
        ]));

        Node CardsOn(float y)
        {
            // Four words give 330, so cards 300 by 280; five give 272, so 242 by 242.
            var step = Math.Min(330, 1360f / words.Count);
            var height = Math.Min(step - 30, 280);
            return Later(Group("answers", BoardMiddle.X, y, 1400, height, words.Select((word, i) =>
            {
                // Centres the row: four cards stand at -495, -165, 165 and 495.
                var card = CardNode(word.Text, step - 30, height, (i - (words.Count - 1) / 2f) * step);
                card["face"].ShowFace(word.Picture, word.Text);
                return card.Calls(part.buttonCallBack);
            })));
        }
    }
}

/*
 * Turns plain words and sentences into playable scenes. Each builder makes its script first,
 * because the nodes' click handlers call it, then fills the script's data and hands script and
 * panels to Scene. Both scripts count sections: the told ones come first, and the later ones read
 * their question at the section number less the number told. The lists given to a script must
 * therefore keep matching lengths and order.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Letters, or whatever words have in common, each with its words: <c>("B", [ball, bear])</c>. Every press of the next button tells one more; then they are asked for.</summary>
    public static Node WordsOf(params (string Letter, Word[] Words)[] letters)
    {
        var part = Script(new IntroCardTapPart { quizStartNum = letters.Length });
        Word[] all = [.. letters.SelectMany(l => l.Words)];
        // The longest row sets the spacing for all, so pictures stand in columns. Max throws when
        // there are no letters.
        var most = letters.Max(l => l.Words.Length);
        var height = Math.Min(300, 720f / letters.Length);
        // The lambda also appends to part.data, so ToArray runs it just once; a lazy sequence
        // would add the letters again at each reading.
        var rows = letters.Select((letter, i) =>
        {
            var sign = Text(letter.Letter, height * .6f, -560, 0, 260, height * .9f, "#0101CD", weight: 800);
            Node[] pictures = [.. letter.Words.Select((word, at) => Panel(word.Text, -250 + at * 1000f / most, 0, height * .84f, height * .84f, Color.White,
                RightMark(height * .84f, height * .84f), Later("sel", Pill("sel", 0, 0, height * .74f, height * .74f, Color.Yellow.Fade(.5f))), Pic(word.Picture, 0, 0, height * .6f)))];
            var line = letter.Letter + " is for …";
            part.data = [.. part.data, new()
            {
                character = line,
                c_audio = Spoken(letter.Letter + " is for"),
                char_txt = sign.Get<Label>(),
                objs = pictures,
                words = [.. letter.Words.Select(w => Capital(w.Text) + ".")],
                w_audios = Spoken(letter.Words.Select(w => Capital(w.Text) + ".")),
            }];
            // Two letters give a height of 300 and rows at 240 and -60, the first on top.
            return Group("row", 195, 90 + ((letters.Length - 1) / 2f - i) * height, 1430, height * .94f, [new Shape { Color = Color.White.Fade(.7f), Radius = 50 }, sign, .. pictures]);
        }).ToArray();
        part.problems = [.. Mixed(all, all.Length).Select(w => Ask(w.Question, w.Text))];
        part.intro = Group("letters", 0, 0, World.Width, World.Height, [Host(), .. rows]);
        part.quiz = Answers(all, part.OnClickBtn);
        part.btns = [.. part.quiz["cards"].Children];
        return On(Lesson.Here, Scene(part, part.intro, part.quiz));
    }

    /// <summary>Sentences are told with their pictures, and then built again from their words.</summary>
    /// <param name="grows">The subtitle shows what is built already.</param>
    public static Node BuildSentences(bool grows, params (string Sentence, Sprite Picture)[] sentences)
    {
        var part = grows ? Script(new PlusStringIntroPairPart()) : Script(new IntroPairPart());
        Tell(part, [.. sentences.Select(s => s.Sentence)]);
        // With three sentences, sections 0 to 2 are told and 3 to 5 are built.
        part.descriptionCount = sentences.Length;
        part.answer = [.. sentences.Select(s => new StringArray { _subText = WordsIn(s.Sentence) })];
        part.problems = [.. sentences.Select(s => Ask(s.Sentence))];
        // Words shared by sentences get one button. Distinct minds case, as onBtnClick does when
        // it compares names, so "The" and "the" stay apart.
        string[] all = [.. part.answer.SelectMany(a => a._subText).Distinct().OrderBy(w => w, StringComparer.OrdinalIgnoreCase)];
        // Eight words make four columns of cells 320 wide.
        part.tran_panel = Later(Group("words", 195, -175, 1400, 300,
            [new Grid { Columns = (all.Length + 1) / 2, Cell = new(Math.Min(330, 1360f / ((all.Length + 1) / 2) - 20), 130), Spacing = new(20, 20) }, .. all.Select(word =>
                Panel(word, 0, 0, 300, 130, Color.White, Text(word, 72, 0, 0, Math.Min(330, 1360f / ((all.Length + 1) / 2) - 20) - 20, 120, Color.Black, weight: 800), WrongSign(90)).Calls(part.onBtnClick))]));
        var pages = sentences.Select(s => (Func<bool, Node>)(isTold => Group("page", 0, 0, World.Width, World.Height, Host(),
            Panel("card", 195, isTold ? 90 : 205, isTold ? 760 : 560, isTold ? 640 : 440, Color.White, new Springy(), Pic(s.Picture, 0, 0, isTold ? 520 : 390))))).ToArray();
        // PlayContent shows the child with the section's number, so told pages come first and the
        // word panel last.
        return On(Lesson.Here, Scene(part, [.. pages.Select(p => p(true)), .. pages.Select(p => p(false)), part.tran_panel]));
    }

    static string[] WordsIn(string sentence) => [.. sentence.Split(' ').Select(w => w.Trim('.', ',', '!', '?'))];
}

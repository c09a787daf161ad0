/*
 * Builds the film's game pages: For chooses two of them by the lesson's running number, and each
 * game fills itself with the lesson's words or its longest sentence. A game returns a HomePage
 * whose function builds the scene from at, where at[i] is the start of line i, counted from 0.
 * Adding or removing a line therefore shifts the later indexes. Offsets such as at[1] - .5f are
 * kept when HomePart exchanges the cues for seconds.
 */
using Kestova.Model;
using static Kestova.Engine.Make;
using static Kestova.Lessons.HomeFilm;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Games that need nothing but a few pictures, each shown by a family that plays it with the lesson's own words.</summary>
static class HomeGames
{
    /// <summary>
    /// The order makes the pairs: number 3 gets indexes 6 and 7, CallGrandma and FindIt, and number
    /// 5 begins again with the first two.
    /// </summary>
    static readonly Func<LessonWords, HomePage>[] games = [WhatIsMissing, JumpToIt, LittleTeacher, FinishTheSentence, MumIsWrong, SlowCurtain, CallGrandma, FindIt, WholeFamily, BeforeSleep];

    /// <summary>Two for each lesson; five lessons pass before one comes again.</summary>
    public static IEnumerable<HomePage> For(LessonWords lesson, int number) => [games[2 * number % games.Length](lesson), games[(2 * number + 1) % games.Length](lesson)];

    /// <summary>
    /// Wraps round, so a game may ask for more words than there are: of two words, index 2 is the
    /// first again. A lesson without words would divide by zero.
    /// </summary>
    static LessonLine Word(this LessonWords lesson, int index) => lesson.Words[index % lesson.Words.Count];

    static HomePage WhatIsMissing(LessonWords lesson)
    {
        var cards = lesson.Words.Take(4).ToArray();
        // Four cards lose index 2, three or two lose index 1. Jun's answer names the same card.
        var gone = cards.Length / 2;
        return new("在家玩：少了哪一张？", "摆出几张图，偷偷拿走一张，让孩子说出来", at => Page(Place.LivingRoom,
            [
                Friend("mum", -745, Pose.Wave, .86f).Does(Pose.Think, at[1]).Does(Pose.Cheer, at[3]),
                Friend("jun", 745, Pose.Eyes, .95f).Does(Pose.Think, at[1]).Does(Pose.Cheer, at[2]),
                .. cards.Select((word, i) =>
                {
                    var card = Card(word, SideBySide(cards.Length, 262).ElementAt(i), 40, 240);
                    // It goes half a second before Mum asks, while Jun is still in Pose.Eyes, and
                    // returns just after he begins to name it.
                    return i == gone ? card.Leaves(at[1] - .5f).Comes(at[2] + .3f) : card;
                }),
            ]),
            new("mum", "Close your eyes!", "闭上眼睛！"), new("mum", "Which card is missing?", "少了哪一张？"), new("jun", Call(cards[gone].Text)), new("mum", "Yes! Well done!", "对，真棒！"));
    }

    static HomePage JumpToIt(LessonWords lesson)
    {
        // With only two words, indexes 1 and 2 still give two different mats, because Word wraps.
        var (first, second) = (lesson.Word(1), lesson.Word(2));
        static Node Mat(LessonLine word, float x) => Pill(word.Text, x, -290, 330, 110, Color.White, Pic(word.Picture, 0, 190, 200), Text(word.Text, 50, 0, 0, 310, 100, weight: 800));
        // Mei jumps in two halves of .3 seconds, up and then down, so that she lands just as at[1]
        // or at[3] begins. Her landing places, 60 and 600, are those of the mats and must move
        // with them.
        return new("在家玩：跳一跳", "把图片放在地上，听到哪个词就跳到哪里", at => Page(Place.Garden,
                Friend("dad", -800, Pose.Point, .86f).Does(Pose.Cheer, at[3]),
                Mat(first, 60), Mat(second, 600),
                Friend("mei", -420, Pose.Stand, .8f)
                    .Moves(-180, -40, at[1] - .6f, .3f).Moves(60, -240, at[1] - .3f, .3f).Does(Pose.Cheer, at[1])
                    .Moves(330, 0, at[3] - .6f, .3f).Moves(600, -240, at[3] - .3f, .3f)),
            new("dad", $"Jump to this word! {Call(first.Text)}", "跳到这个词！"), new("mei", Call(first.Text)), new("dad", $"Now jump to this one! {Call(second.Text)}", "再跳到这个！"), new("mei", Call(second.Text)));
    }

    static HomePage LittleTeacher(LessonWords lesson)
    {
        var (first, second) = (lesson.Word(0), lesson.Word(lesson.Words.Count - 1));
        // Both cards have the same place and size, so one must leave at the moment the other
        // comes, at[3].
        return new("在家玩：小老师", "孩子来当老师，教玩具熊说英语", at => Page(Place.Bedroom,
                Friend("mei", -560, Pose.Point).Does(Pose.Cheer, at[2]).Does(Pose.Point, at[3]),
                Card(first, 0, 30, 380).Leaves(at[3]), Card(second, 0, 30, 380).Comes(at[3]),
                Friend("teddy", 540, Pose.Stand, 1.5f).Does(Pose.Wave, at[1]).Does(Pose.Cheer, at[4])),
            new("mei", "Teddy, look! Which word is it?", "小熊，看！这是哪个词？"), new("teddy", Call(first.Text)), new("mei", "Very good, Teddy!", "真棒！"),
            new("mei", "And this one?", "那这个呢？"), new("teddy", Call(second.Text)));
    }

    static HomePage FinishTheSentence(LessonWords lesson)
    {
        var (shown, whole, _) = Longest(lesson);
        var words = whole.Split(' ');
        // "The cat is on the mat." becomes "The cat is on the …" for the parent and "Mat." for
        // Jun. A sentence ending in a space would leave an empty last word, and end[0] would
        // throw.
        var (begun, end) = (string.Join(' ', words[..^1]), words[^1]);
        // Nobody speaks of himself by name.
        var teller = words[0] == "Dad" ? "mum" : "dad";
        return new("在家玩：我说一半，你说一半", "走路、坐车的时候都可以玩", at => Page(Place.Street,
                Friend(teller, -620, Pose.Point, .9f).Does(Pose.Think, at[1] - .4f).Does(Pose.Cheer, at[2]), Friend("jun", 620, Pose.Think).Does(Pose.Cheer, at[1]),
                Panel("picture", 0, 20, 440, 440, Color.White, Pic(shown, 0, 0, 350)).Comes(at[1])),
            new(teller, begun + " …"), new("jun", char.ToUpperInvariant(end[0]) + end[1..]), new(teller, whole));
    }

    /// <summary>
    /// One to nine spaces mean two to ten words. The first sentence is appended without this test,
    /// so that MaxBy has something to choose when no sentence passes; the lesson needs at least
    /// one.
    /// </summary>
    static LessonLine Longest(LessonWords lesson) => lesson.Sentences.Where(s => s.Text.Count(c => c == ' ') is > 0 and < 10).Append(lesson.Sentences[0]).MaxBy(s => s.Text.Count(c => c == ' '))!;

    static HomePage MumIsWrong(LessonWords lesson)
    {
        // The card shows the first word from the beginning, so children can catch Mum before Mei
        // does. With a single word, both would be the same.
        var (right, wrong) = (lesson.Word(0), lesson.Word(1));
        return new("在家玩：妈妈说错了", "故意说错，让孩子来纠正，全家笑个不停", at => Page(Place.Kitchen,
                Friend("mum", -560, Pose.Point, .9f).Does(Pose.Think, at[1]).Does(Pose.Cheer, at[2]),
                Card(right, 0, 30, 400),
                Friend("mei", 560).Does(Pose.Mouth, at[0] + 1).Does(Pose.Point, at[1]).Does(Pose.Cheer, at[2])),
            new("mum", $"This card says: {Call(wrong.Text)}", "这张卡片上写的是："), new("mei", $"No, Mum! {Call(right.Text)}", "不对，妈妈！"), new("mum", $"Oh! {Call(right.Text)} Thank you!", "哦！谢谢你！"));
    }

    static HomePage SlowCurtain(LessonWords lesson)
    {
        var (right, guess) = (lesson.Word(lesson.Words.Count - 1), lesson.Word(0));
        // The book is 460 wide, the picture 420. Moved to 110, the book bares 90 at the left;
        // moved to 230, the left half. At at[3] it leaves, and the whole card comes in the
        // picture's place.
        return new("在家玩：露一点，猜一猜", "用书挡住图片，慢慢移开", at => Page(Place.LivingRoom,
                Friend("dad", -640, Pose.Point, .9f).Does(Pose.Cheer, at[4]), Friend("jun", 700, Pose.Think).Does(Pose.Cheer, at[3]),
                Panel("picture", 0, 20, 420, 500, Color.White, Pic(right.Picture, 0, 0, 350)), Card(right, 0, 20, 420).Comes(at[3]),
                Panel("book", 0, 20, 460, 540, Color.Orange, Pic("❓", 0, 0, 240)).Moves(110, 20, at[0] + .6f, .8f).Moves(230, 20, at[2] + .6f, .8f).Leaves(at[3])),
            new("dad", "Which word is it?", "这是哪个词？"), new("jun", $"{Call(guess.Text).TrimEnd('!')}?"), new("dad", "No. Look again!", "不是，再看看！"), new("jun", Call(right.Text)), new("dad", "Yes! Well done!", "对，真棒！"));
    }

    static HomePage CallGrandma(LessonWords lesson)
    {
        var (shown, sentence, _) = Longest(lesson);
        // Grandma is built inside the screen, so her position counts from there and not from the
        // page. The picture waits for at[2], when Jun says its sentence.
        return new("在家玩：给奶奶打电话", "把今天学的一句话说给家人听", at => Page(Place.LivingRoom,
                Friend("jun", -560, Pose.Hold, holds: "📱"),
                Panel("picture", -60, 60, 360, 360, Color.White, Pic(shown, 0, 0, 290)).Comes(at[2]),
                Panel("screen", 560, 0, 620, 640, Color.Ink, Panel("inside", 0, 0, 570, 590, Color.LightSky).Flat(30), Friend("grandma", 0, Pose.Wave, .8f, -290).Does(Pose.Stand, at[2]).Does(Pose.Cheer, at[3]))),
            new("jun", "Hello, Grandma!", "奶奶好！"), new("grandma", "Hello, Jun!"), new("jun", sentence), new("grandma", "Wonderful! Say it again!", "太棒了！再说一遍！"));
    }

    static HomePage FindIt(LessonWords lesson)
    {
        // Never more cards than words, so Word doesn't wrap and no card hangs twice.
        var cards = Enumerable.Range(0, Math.Min(3, lesson.Words.Count)).Select(lesson.Word).ToArray();
        // Moved 230 to the right, as Dad and Mei begin at the left.
        float[] places = [.. SideBySide(cards.Length, 440).Select(x => x + 230)];
        // Dad calls the last card first, so Mei walks to the far end and then back to the first.
        // Each walk begins .4 seconds into his line.
        return new("在家玩：找一找", "把图片藏在房间里，一张一张找出来", at => Page(Place.Bedroom,
            [
                Friend("dad", -780, Pose.Point, .86f).Does(Pose.Cheer, at[3]),
                .. cards.Select((word, i) => Card(word, places[i], 150, 250)),
                Friend("mei", -420, Pose.Think, .62f).Walks(places[^1], at[0] + .4f).Does(Pose.Cheer, at[1]).Walks(places[0], at[2] + .4f),
            ]),
            new("dad", $"Where's this card? {Call(cards[^1].Text)}", "这张卡片在哪里？"), new("mei", $"Here! {Call(cards[^1].Text)}", "在这里！"),
            new("dad", $"And now this one! {Call(cards[0].Text)}", "再找这个！"), new("mei", $"Found it! {Call(cards[0].Text)}", "在这里！"));
    }

    static HomePage WholeFamily(LessonWords lesson)
    {
        var word = lesson.Word(2);
        // Each friend has one line, in the order they stand, and cheers with it.
        return new("在家玩：路过就说一遍", "把图片贴在冰箱上，谁路过谁就说", at => Page(Place.Kitchen,
                Card(word, 0, 110, 300),
                Friend("dad", -760, Pose.Stand, .8f).Does(Pose.Cheer, at[0]),
                Friend("mei", -380, Pose.Stand, .8f).Does(Pose.Cheer, at[1]),
                Friend("grandma", 400, Pose.Stand, .8f).Does(Pose.Cheer, at[2]),
                Friend("🐱", 760, Pose.Think, .8f).Does(Pose.Cheer, at[3])),
            new("dad", Call(word.Text)), new("mei", Call(word.Text)), new("grandma", Call(word.Text)), new("🐱", "Meow!", "喵！"));
    }

    static HomePage BeforeSleep(LessonWords lesson)
    {
        var words = Enumerable.Range(0, Math.Min(3, lesson.Words.Count)).Select(lesson.Word).ToArray();
        // Mum's first line is at[0], so card i comes with at[i + 1]. The number of lines depends
        // on the words, so the good night is found as at[^1].
        return new("在家玩：睡前说几个词", "关灯前说一说，记得更牢", at => Page(new Backdrop(Place.Bedroom, Mood.Night),
            [
                Friend("mum", -760, Pose.Point, .86f).Does(Pose.Wave, at[^1]),
                .. words.Select((word, i) => Card(word, SideBySide(words.Length, 300).ElementAt(i), 90, 260).Comes(at[i + 1])),
                Friend("mei", 760, Pose.Hold, .9f, holds: "🧸").Does(Pose.Wave, at[^1]),
            ]),
            [new("mum", "Three words, and then good night.", "说三个词，就睡觉。"), .. words.Select(w => new HomeLine("mei", Call(w.Text))), new("mum", "Good night! Sleep well!", "晚安，睡个好觉！")]);
    }
}

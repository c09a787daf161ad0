/*
 * Builds a film for parents about one lesson and plays it page by page. Build collects six
 * HomePage records and makes two things of them: the frames of subtitles and voices that HomePart
 * narrates, and the nodes that are shown. The nodes are built with numbered cues instead of times;
 * HomePart.OnCreated turns these into seconds from the clips' lengths, and ShowContent then
 * narrates a page, rests and goes on. Frames, pauses and page nodes share one index, so their
 * order must agree.
 */
using Kestova.Model;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Pages that go on by themselves and leave time to read.</summary>
public sealed class HomePart : IntroModel
{
    /// <summary>Between two lines, and where families say each word, too.</summary>
    public const float Pause = .7f, Echo = 1.8f;

    /// <summary>
    /// Rest and Opening are seconds, but Cue only numbers lines. OnCreated finds the line by
    /// rounding, so an offset of more than 500 from a cue would land on another line.
    /// </summary>
    const float Rest = 1.4f, Opening = 1.5f, Cue = 1000;

    /// <summary>How long each page waits after a line.</summary>
    public float[] pauses = [];

    /// <summary>The moments at which lines begin, to be written into what happens on a page. Until the voices are there, they are only numbered.</summary>
    public static float[] Cues(int lines) => [.. Enumerable.Range(1, lines).Select(line => line * Cue)];

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var page = 0; page < frames.Length; page++)
        {
            // times[0] serves acts that name no cue; times[n] is the start of line n, counted from
            // one. Only the first page waits before its first line.
            var times = new List<float> { 0, page == 0 ? Opening : 0 };
            // Each start is the one before plus that line's voice and the page's pause. On the
            // first page, a clip of 2 seconds and a pause of .7 give 0, 1.5, 4.2. A null clip
            // would throw.
            foreach (var clip in frames[page].clipList) times.Add(times[^1] + clip!.Length + pauses[page]);
            foreach (var act in Node[page].AllBelow<Acts>(hidden: true).SelectMany(a => a.acts))
            {
                var line = (int)MathF.Round(act.At / Cue);
                act.At += times[line] - line * Cue;
            }
        }
    }

    /// <summary>
    /// The pause passed on here is the one OnCreated reckoned with; with another, pictures and
    /// voices would drift apart.
    /// </summary>
    public override Steps ShowContent(int order)
    {
        yield return Run(Narrate(frames[order].contentList, frames[order].clipList, pauses[order]));
        yield return Rest;
        Next();
    }
}

/// <summary>Who says what; and what it means, where parents may not know it.</summary>
public sealed record HomeLine(string Who, string English, string Chinese = "")
{
    /// <summary>
    /// Only for the eye: the voice gets English alone.
    /// </summary>
    public string Subtitle => Chinese == "" ? English : $"{English} <color=#FFC93C>{Chinese}</color>";
}

/// <summary>One page of the film. It is built for the moments at which its lines begin.</summary>
public sealed record HomePage(string Headline, string Advice, Func<float[], Node> Build, params HomeLine[] Lines)
{
    public float Pause { get; init; } = HomePart.Pause;
}

/// <summary>A film for parents about one lesson: what the child learns, two games to play with it at home, and a sentence for every day.</summary>
public static class HomeFilm
{
    /// <summary>
    /// Title and Sentences both choose from these eight by lesson number, Sentences three further
    /// on, so one film doesn't show the same place for both.
    /// </summary>
    static readonly Place[] outside = [Place.Meadow, Place.Park, Place.Garden, Place.Playground, Place.Hills, Place.Beach, Place.SchoolYard, Place.Forest];

    public static Node Of(LessonWords lesson) => Pace.Film(lesson.Camp, () => Build(lesson));

    static Node Build(LessonWords lesson)
    {
        // Counts lessons through all camps from 0, at 24 a camp: camp 1, lesson 1 is 0, and camp
        // 2, lesson 3 is 26. Places, games and phrases are picked from it by remainder, so it must
        // not be negative.
        var number = (lesson.Camp - 1) * 24 + lesson.Lesson - 1;
        HomePage[] pages = [Title(lesson, number), Words(lesson), Sentences(lesson, number), .. HomeGames.For(lesson, number), Everyday(number)];
        // One subtitle and one clip for each line, in the same order, and one pause for each page.
        var part = new HomePart { pauses = [.. pages.Select(p => p.Pause)], frames = [.. pages.Select(p => new FrameModel { contentList = [.. p.Lines.Select(l => l.Subtitle)], clipList = [.. p.Lines.Select(l => Spoken(l.English, l.Who))] })] };
        // Far below the voices: it fills the time between them.
        var music = new Node("music") { With = { new Speaker { Clip = "fx:music", Volume = .2f, Loop = true, PlayOnShow = true } } };
        // The music comes after the pages, so that each page keeps the index under which OnCreated
        // looks for its acts.
        return Scene(part, pages.Select(page =>
        {
            // In a page's builder, at[i] is the cue of line i, counted from 0. There are as many
            // as the page has lines; a higher index throws.
            var scene = page.Build(HomePart.Cues(page.Lines.Length));
            scene.Add(Headline(page));
            return scene;
        }).Append(music));
    }

    static Node Headline(HomePage page) => Panel("headline", 0, 438, 1240, 164, Color.White.Fade(.95f),
        Text(page.Headline, 62, 0, 30, 1160, weight: 800), Text(page.Advice, 42, 0, -40, 1160, color: "#C2571A"));

    /// <summary>A word with its picture, to hang up or to hold; for parents also with its meaning.</summary>
    public static Node Card(LessonLine word, float x, float y, float width, string chinese = "")
    {
        // Several words take two lines.
        var isLong = word.Text.Length > 9 && word.Text.Contains(' ');
        // Heights as shares of the card's width; the card reaches from -.6 to .6. "fire engine"
        // has 11 characters and a space, so its text gets .42 instead of .3 and the picture less.
        var (picture, english, meaning) = (isLong ? .6f : .72f, isLong ? .42f : .3f, chinese == "" ? 0 : .2f);
        // The meaning needs .2, of which the picture gives .16: for a short word it shrinks from
        // .72 to .56.
        picture -= meaning * .8f;
        // The picture hangs from .56 and the meaning stands on -.56, with the English between. A
        // short word with its meaning fills .56 to 0, -.07 to -.37 and -.36 to -.56. Long texts
        // get smaller letters: six Chinese characters take .15 of the width each instead of .16.
        return Panel(word.Text, x, y, width, width * 1.2f, Color.White,
            Pic(word.Picture, 0, width * (.56f - picture / 2), width * picture),
            Text(word.Text, Math.Min(width * (isLong ? .19f : .24f), width * 1.5f / Longest(word.Text)), 0, width * (english / 2 + meaning - .57f), width - 16, width * english, weight: 800),
            chinese == "" ? null : Text(chinese, Math.Min(width * .16f, width * .9f / chinese.Length), 0, width * (meaning / 2 - .56f), width - 12, width * meaning, color: "#C2571A"));
    }

    /// <summary>As somebody says it who is glad to know it.</summary>
    public static string Call(string word) => char.ToUpperInvariant(word[0]) + word[1..] + (char.IsPunctuation(word[^1]) ? "" : "!");

    /// <summary>
    /// at[0] is the greeting and at[1] the lesson's title, with which the panel comes and the owl
    /// turns to pointing.
    /// </summary>
    static HomePage Title(LessonWords lesson, int number) => new($"第 {lesson.Lesson} 课 · 今天学什么？", $"{lesson.Words.Count} 个词，{lesson.Sentences.Count} 句话，还有两个在家玩的小游戏",
        at => Page(outside[number % outside.Length],
            Friend("owl", -700, Pose.Wave).Does(Pose.Point, at[1]),
            Panel("title", -60, -20, 760, 600, Color.White, Pic(lesson.Emoji, 0, 70, 340), Text(lesson.Title, 76, 0, -200, 700, 170, weight: 800)).Comes(at[1]),
            Friend("mum", 560, Pose.Wave, .78f).Does(Pose.Stand, at[1]), Friend("dad", 810, Pose.Stand, .78f)),
        new("owl", "Hello, Mum! Hello, Dad!", "爸爸妈妈好！"),
        new("owl", $"Today's lesson: {lesson.Title}"));

    // Each is large while it is said, and stays to be looked at.
    static HomePage Words(LessonWords lesson) => new("这一课的新词", "指着图片，和孩子一起大声说", at =>
    {
        const float large = 416, said = -255, others = 440;
        // Up to three words hang in one row. More take two, with the odd card above: five words
        // make three columns and leave two cards below.
        var columns = lesson.Words.Count <= 3 ? lesson.Words.Count : (lesson.Words.Count + 1) / 2;
        var isOneRow = columns == lesson.Words.Count;
        // The columns share 940 with gaps of 14: three would allow 299 and get 250, four get 221.
        var width = Math.Min(250, 940f / columns - 14);
        var board = Panel("board", 210, -6, 1430, 690, "#C08552", Panel("surface", 0, 0, 1390, 650, "#2F7D5C").Flat(26));
        return Page(Place.Classroom, [Friend("owl", -760, Pose.Point), board, .. lesson.Words.Select((word, i) =>
        {
            // The lower row is spaced by its own number of cards: of five words, index 3 is the
            // first of two there.
            var home = others + SideBySide(i < columns ? columns : lesson.Words.Count - columns, width + 14).ElementAt(i % columns);
            var card = Card(word, said, -6, large, word.Chinese).Comes(at[i]);
            // A card sets off .4 seconds before the next word and takes as long, so the large
            // place is free when that word begins. The last one has no next word and goes .9
            // seconds after its own begins.
            var over = i + 1 < at.Length ? at[i + 1] - .4f : at[i] + .9f;
            // The card is built large and then shrunk: at a width of 250 it ends at 250 / 416,
            // about .6.
            return card.Moves(home, isOneRow ? -6 : i < columns ? 154 : -166, over, .4f).Grows(width / large, over, .4f);
        })]);
    }, [.. lesson.Words.Select(w => new HomeLine("owl", w.Text))]) { Pause = HomePart.Echo };

    /// <summary>
    /// Line i is sentence i, so at[^1] is the last sentence; a lesson without sentences would throw
    /// there.
    /// </summary>
    static HomePage Sentences(LessonWords lesson, int number) => new("学完以后，孩子会这样说", "孩子说对了，就用英语回应一句", at =>
        Page(outside[(number + 3) % outside.Length],
        [
            Friend("mei", -690, Pose.Wave, .92f), Friend("jun", 690, Pose.Stand, .92f).Does(Pose.Wave, at[^1]),
            .. lesson.Sentences.Select((sentence, i) =>
            {
                // Longer sentences get smaller letters, between 50 and 66: 12 characters get 65,
                // while 16 would come to 48.75 and get 50.
                var picture = Panel("picture", 0, 10, 860, 600, Color.White, Pic(sentence.Picture, 0, 75, 330), Text(sentence.Chinese, Math.Clamp(780f / Math.Max(1, sentence.Chinese.Length), 50, 66), 0, -195, 800, 180, color: "#C2571A")).Comes(at[i]);
                return i + 1 < at.Length ? picture.Leaves(at[i + 1]) : picture;
            }),
        ]),
        [.. lesson.Sentences.Select((s, i) => new HomeLine(Speaker([.. lesson.Sentences], i), s.Text))]);

    // Whoever asks doesn't answer.
    static string Speaker(List<LessonLine> lines, int line)
    {
        static bool IsQuestion(LessonLine line) => line.Text.EndsWith('?');
        var question = line == 0 || IsQuestion(lines[line]) ? -1 : lines.FindLastIndex(line - 1, IsQuestion);
        return (question < 0 ? line : question + 1) % 2 == 0 ? "mei" : "jun";
    }

    static HomePage Everyday(int number)
    {
        // A camp's 24 lessons bring 24 different ones, and later camps begin with others.
        var (when, place, mood, phrases) = everyday[(number / 24 + number % 24 / 4) % everyday.Length];
        // Four lessons in a row share a situation and take its phrases in turn. Number 29 gives
        // situation 1 + 5 / 4 = 2 and phrase 1, the blocks.
        var (emoji, english, chinese, reply, inChinese) = phrases[number % 4];
        return new($"今天的家常英语 · {when}", "就练这一句，今天随时说",
            at => Page(new Backdrop(place, mood),
                Friend("mum", -660, Pose.Point, .95f).Does(Pose.Stand, at[1]), Friend("jun", 660, Pose.Think).Does(Pose.Cheer, at[1]),
                Panel("phrase", 0, 10, 820, 600, Color.White, new Springy(), Pic(emoji, 0, 140, 250), Text(english, 66, 0, -75, 760, 170, weight: 800), Text(chinese, 52, 0, -210, 760, color: "#C2571A"))),
            new("mum", english), new("jun", reply, inChinese), new("mum", "Have fun together! Goodbye!", "玩得开心，再见！"));
    }

    /// <summary>
    /// Each situation needs four phrases, since number % 4 picks one. The order matters, too: a
    /// camp goes through six neighbours, beginning one later than the camp before and wrapping
    /// round at the end.
    /// </summary>
    static readonly (string When, Place Place, Mood Mood, (string Emoji, string English, string Chinese, string Reply, string InChinese)[] Phrases)[] everyday =
    [
        ("起床", Place.Bedroom, Mood.Day, [("🌅", "Good morning!", "早上好！", "Good morning, Mum!", "早上好，妈妈！"), ("⏰", "Time to get up.", "该起床了。", "Five more minutes, please!", "再睡五分钟！"), ("🤗", "Come here. Let me hug you.", "过来，抱一抱。", "I'm coming!", "我来啦！"), ("🪥", "Brush your teeth, please.", "去刷牙吧。", "OK, Mum.", "好的，妈妈。")]),
        ("吃饭", Place.Kitchen, Mood.Day, [("🧼", "Wash your hands first.", "先洗手。", "They're clean now!", "洗干净啦！"), ("🍚", "Dinner is ready.", "饭好了。", "Great! I'm hungry.", "太好了！我饿了。"), ("😋", "Is it good?", "好吃吗？", "Yes! It's yummy!", "嗯，真好吃！"), ("🥛", "Do you want more milk?", "还要牛奶吗？", "Yes, please.", "要，谢谢。")]),
        ("收拾玩具", Place.LivingRoom, Mood.Day, [("🧸", "Where does the bear live?", "小熊住在哪儿？", "On my bed!", "在我床上！"), ("📦", "Put the blocks in the box.", "把积木放进盒子里。", "All of them?", "全部吗？"), ("🤝", "Let's do it together.", "我们一起来。", "Good idea!", "好主意！"), ("🌟", "Well done! The room is tidy.", "真棒！房间真整齐。", "I did it!", "我做到啦！")]),
        ("一起读书", Place.LivingRoom, Mood.Evening, [("📖", "Which book do you want to read?", "你想读哪本书？", "This one, please.", "这一本。"), ("🐈", "Can you find the cat?", "你能找到小猫吗？", "There it is!", "在那儿！"), ("🤔", "What happens next?", "接下来会怎样？", "I think he wakes up.", "我想他醒了。"), ("🔁", "Shall we read it again?", "我们再读一遍好吗？", "Yes, please!", "好呀！")]),
        ("出门路上", Place.Street, Mood.Day, [("🧥", "It's cold. Put on your coat.", "天冷，穿上外套。", "And my hat, too.", "帽子也戴上。"), ("✋", "Give me your hand, please.", "把手给我。", "Here it is.", "给你。"), ("👀", "What can you see?", "你看到了什么？", "A big red bus!", "一辆红色的大巴士！"), ("🚗", "Look left and right before we cross.", "过马路前，左右看一看。", "There's no car.", "没有车。")]),
        ("洗澡", Place.Bathroom, Mood.Day, [("🛁", "Is the water too hot?", "水烫不烫？", "No, it's just right.", "不烫，刚刚好。"), ("🫧", "Look at all the bubbles!", "看，这么多泡泡！", "I have a beard!", "我长胡子啦！"), ("🦆", "Does the duck want a bath, too?", "小鸭子也想洗澡吗？", "Yes! It can swim.", "想！它会游泳。"), ("🧴", "Close your eyes. I'll wash your hair.", "闭上眼睛，我给你洗头。", "They're closed!", "闭好啦！")]),
        ("放学以后", Place.SchoolYard, Mood.Day, [("🏫", "What was the best thing today?", "今天最开心的是什么？", "We sang a new song.", "我们唱了一首新歌。"), ("👫", "Who did you play with?", "你和谁一起玩了？", "With Mei.", "和小美。"), ("😕", "Was anything difficult?", "今天遇到什么困难了吗？", "Yes, the last question.", "有，最后一道题。"), ("💛", "Thank you for telling me.", "谢谢你告诉我。", "Can I have a hug?", "能抱抱我吗？")]),
        ("睡觉前", Place.Bedroom, Mood.Night, [("🌙", "It's almost time for bed.", "快到睡觉时间了。", "Can I finish my picture first?", "我能先把画画完吗？"), ("📚", "One more story, and then it's time to sleep.", "再讲一个故事就睡觉。", "The one about the bear, please!", "讲小熊的那个！"), ("💡", "Shall I leave the light on?", "要给你留盏灯吗？", "Yes, please, the little one.", "嗯，留那盏小的。"), ("😘", "Sleep well. I love you.", "睡个好觉，我爱你。", "I love you, too.", "我也爱你。")]),
        ("遇到困难", Place.Classroom, Mood.Day, [("🧩", "This is a tricky one, isn't it?", "这个有点难，对吧？", "Yes. Can you help me?", "对，你能帮帮我吗？"), ("🔎", "Which part do you understand already?", "哪些你已经会了？", "The first part.", "第一部分。"), ("🐾", "Let's take one small step.", "我们先走一小步。", "OK. I'll read the question again.", "好，我再读一遍题目。"), ("💪", "You didn't give up. I'm proud of you.", "你没有放弃，我为你骄傲。", "I'm proud, too!", "我也很骄傲！")]),
        ("看电视、玩平板", Place.LivingRoom, Mood.Day, [("📺", "How long do you think is fair?", "你觉得看多久合适？", "Half an hour?", "半个小时？"), ("⏲️", "When the timer rings, we'll switch the TV off.", "铃一响，我们就关掉。", "OK. I'll do it myself.", "好，我自己来关。"), ("😤", "I know it's hard to stop.", "我知道停下来很难。", "It was so exciting!", "刚才太精彩了！"), ("🎲", "What would you like to do afterwards?", "看完以后你想做什么？", "Let's play a game together.", "我们一起玩个游戏吧。")]),
        ("考试前", Place.Library, Mood.Day, [("😟", "What worries you most about the test?", "你最担心什么？", "The long words.", "那些很长的单词。"), ("📝", "Let's make a plan for this week.", "我们来订一个这周的计划。", "A little every day?", "每天一点点？"), ("🛌", "A good night's sleep is part of learning.", "睡好觉也是学习的一部分。", "Then I'm going to learn a lot tonight!", "那我今晚要学很多！"), ("🤗", "Whatever happens, you're still you.", "不管怎样，你还是你。", "Thanks, Mum. I feel better now.", "谢谢妈妈，我好多了。")]),
        ("聊聊将来", Place.Park, Mood.Evening, [("🎓", "What would you like to learn just for fun?", "有没有什么，只因为好玩就想学？", "How to juggle!", "抛球杂耍！"), ("🧭", "You don't have to know the way yet.", "以后的路，不用急着现在就想好。", "But I already have some ideas.", "不过我已经有一些想法了。"), ("👂", "I'd love to hear what you think.", "我很想听听你的想法。", "Really? Then listen!", "真的吗？那你听我说！"), ("🌈", "I can't wait to see who you become.", "真想看看你以后会成为什么样的人。", "I can't wait, either!", "我也等不及了！")]),
    ];
}

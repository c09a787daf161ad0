using Kestova.Lessons;

namespace Kestova.Tests.Lessons;

/// <summary>Right, wrong, repeated and late answers, and all three buttons: every answer counts once, and for its own question.</summary>
public class FamilyTests
{
    readonly LessonStage stage = FinishTests.Stage();

    QuizPart Quiz => stage.World.Find<QuizPart>()!;

    /// <summary>
    /// Steps: "next", "previous" and "refresh" press the buttons, "+1.5" waits, "ready" waits until answers count, "a>b" drags, "5551" dials, "cat:" types,
    /// "display=55" reads a text, "2/100" asks for the question and the score, "~line" for the subtitle,
    /// "*thing" for something hidden, "!" for the part's end; "@crab" taps all of that name, "^a" the button with that text, and anything else is tapped.
    /// </summary>
    void Play(string key, string steps)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var what = step.Replace('_', ' ');
            var at = $"{key} at {stage.World.Time:0.0}, \"{step}\", question {stage.World.Find<QuizPart>()?.questionNum}, \"{stage.Subtitle}\"";
            if (step == "next") stage.Player.Next();
            else if (step == "previous") stage.Player.Previous();
            else if (step == "refresh") stage.Player.Refresh();
            else if (step == "ready") Assert.True(stage.Until(() => Quiz.canClick, 30), at);
            else if (step == "!") Assert.True(stage.Until(() => stage.Services.Advanced == 1, 30), at);
            else if (step[0] == '+') stage.Run(float.Parse(step[1..]));
            else if (step[0] == '~') Assert.True(stage.Subtitle.Contains(what[1..]), at);
            else if (step[0] == '*') Assert.True(stage.Find(what[1..]) is null, at);
            else if (step[0] == '@')
                foreach (var thing in stage.World.Root.Tree().Where(n => n.Shown && n.Name == what[1..]).ToList()) stage.Tap(thing);
            else if (step[0] == '^') stage.Tap(stage.World.Root.Tree().First(n => n.Shown && n.Get<Button>() is not null && n.Below<Label>()?.Text == what[1..]));
            else if (step.Split('/') is [var question, var score]) Assert.True(($"{Quiz.questionNum}", $"{Quiz._score}") == (question, score), $"{at} {Quiz._score}");
            else if (what.Split('>') is [var from, var to]) stage.Drag(from, to);
            else if (step.Split('=') is [var node, var text]) Assert.True(stage[node].Below<Label>()!.Text == text, $"{at} {stage[node].Below<Label>()!.Text}");
            else if (step[^1] == ':') stage.Type("word", step[..^1]);
            else if (step.All(char.IsDigit) && step.Length > 1)
                foreach (var digit in step) stage.Tap($"key {digit}");
            else stage.Tap(what);
        }
        Assert.Empty(stage.Complaints);
    }

    [Theory]
    // One wrong key and all is to be dialled again; what is dialled while Grandma speaks counts for nobody.
    [InlineData("demo_calls", "ready 555 display=555- 19 display= 0/0 5551234 display=555-1234 5551234 +1 0/0 ready 1/100 display= 55 next display= 5552764 ! 3/200")]
    [InlineData("demo_calls", "ready 5551234 next +8 1/0 555 previous 5551234 ready 1/100")]
    [InlineData("demo_help", "ready 110 ~police +.5 119 +.1 ~big_red ready 1/100 12 refresh key_0 ready 2/200")]
    // Two cards in their order; half a question that is left doesn't count.
    [InlineData("demo_breakfast", "ready honey>bear +.1 carrot>rabbit honey>bear +1 0/0 ready 1/100 cheese>mouse next ready 2/100 apple>bear carrot>mouse ! 3/200")]
    [InlineData("demo_suitcase", "ready umbrella>suitcase ~raining ready ~sea sunglasses>suitcase scarf>suitcase +.1 ~bright ready 1/100")]
    [InlineData("demo_snacks", "+3 previous ~Fox next +.1 ~Look next ready ~Who fish>snail fish>penguin leaf>snail refresh ready 1/100 next +3 2/100")]
    [InlineData("demo_tidying", "ready 🧸>a 🧸>b 📕>a 📗>a 🚗>b 🧦>c refresh 0/0 👕>c ! 1/100")]
    [InlineData("demo_shopkeeper", "ready no ~pity +4 yes ~Great milk>basket ~No, carrot>basket ~Thank carrot>basket +3 next ~milk 1/0 previous refresh ~carrots 0/0 previous 0/0")]
    // The segments hear the buttons, and each counts as one answer.
    [InlineData("demo_farmshadows", "+10 next cow>shadow_1 +1.4 hen>shadow_1 +.1 sheep>shadow_2 +1.4 hen>shadow_3 +8 0/100 ~cow next +.1 ~sheep refresh +.1 ~sheep next next +.5 ~wool sheep +5 cow +5 hen ! 0/200")]
    public void Telephones_and_cards_to_drag(string key, string steps) => Play(key, steps);

    [Theory]
    // The third mistake is one too many.
    [InlineData("demo_beginnings", "ready m m c c ready 1/100 m m m 1/100 +.6 m +.6 m +.4 ~Fish 2/100 previous +.4 ~Dog d next +4 2/100 f ! 3/200")]
    [InlineData("demo_firstletters", "+3 previous ~Cat_begins next +.1 ~Dog next next +1 ~Which 3/0 c ready 4/100 previous previous +1 ~Cat._Which 3/100")]
    // One letter that is tapped three times doesn't spell a word of three.
    [InlineData("demo_wholewords", "ready a a a 0/100 answer1 *answer0 o c t +1 ready 1/300")]
    [InlineData("demo_ship", "ready ^t ^c ^a +.4 ^a +.4 ^t +.4 1/0 ^g +.4 ^g +.4 ^g +.4 ^g +.4 ^g ^d +2 ~sank again")]
    [InlineData("demo_magicwords", "ready card c o a word=ca t t c word=cat card +6 card card +.1 ~milk +5 1/0 d previous +.1 word= 0/0")]
    [InlineData("demo_newfriends", "ready six Lily Lily ready 1/0 six refresh ready 2/0 bamboo ready 3/100 Leo ready previous Leo ready 4/100")]
    [InlineData("demo_keyboard", "ready Cat: send +1.2 0/0 cat: send send +1.1 1/0 dog: send next +3 2/0 fish: send !")]
    public void Words_to_spell(string key, string steps) => Play(key, steps);

    [Theory]
    [InlineData("demo_beach", "ready shell +3 ~crabs @crab @crab +.1 ~shells 1/0 previous +.1 ~crabs @crab 1/0")]
    [InlineData("demo_talents", "ready fish +.1 ~only +5 bird bird fish ready 1/100 refresh monkey next +8 2/100")]
    [InlineData("demo_riddles", "0 ready 1 +.1 ~No ready 0 0 1 +.1 ~Yes ready 1/100 refresh 1 ready 1 next +8 2/100")]
    public void Things_to_choose(string key, string steps) => Play(key, steps);
}

/*
 * Opens the first eight lessons of camp 3 and checks the moments at which something moves, opens
 * or ends. Most tests start with the inherited Play, go forward by buttons or by waiting, and read
 * the current part through Part. Many of them look twice, shortly before and shortly after a
 * change, so that it can come neither too early nor too late. One test builds its own film on a
 * separate stage, where the length of the sound is known and the times can be reckoned from it.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests;

/// <summary>What the scripts of lessons 1 to 8 of camp 3 promise.</summary>
public class C3_L01_L08Tests : ScriptTests
{
    /// <summary>
    /// Reads the current part at each call, so a test that keeps the result in a variable stays
    /// with the part of that moment.
    /// </summary>
    T Part<T>() where T : Part => (T)stage.Player.CurrentPart!;

    [Fact]
    public void L01_V2_moves_its_sky_behind_everything_when_it_asks()
    {
        Play("C3_L01_V2");
        stage.Run(2);
        for (var i = 0; i < 4; i++) stage.Player.Next();
        Assert.Equal("things", Root[0].Name);
        stage.Player.Next();
        Assert.Equal("Sky", Root[0].Name);
        Assert.Equal(Lines[5], stage.Subtitle);
    }

    [Theory]
    [InlineData("C3_L01_V3")]
    [InlineData("C3_L03_V3")]
    public void Songs_go_on_by_themselves(string key)
    {
        Play(key);
        stage.Run(1.6f);
        stage.Until(() => !Part<C3_L0_V3>().isSongPlaying, 90);
        // The song may take up to 90 seconds, but the pause after it is measured closely: nothing
        // at 1.8 seconds, the end by 2.1, and no next button at the earlier look.
        stage.Run(1.8f);
        Assert.Equal((0, false), (Ends, stage.Player.nextButtonObj!.Shown));
        stage.Run(.3f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void A_film_shows_its_buttons_at_the_end_and_can_be_held()
    {
        var film = new LessonStage(new BuiltInContent(new()
        {
            ["film"] = () =>
            {
                // The picture moves while the sound plays, so its place tells whether the film is
                // running or held.
                var player = new StageFilm { sound = "tune:C4:2", picture = Figure("🚀", -400, 0, 300).Moves(400, 0, 0, .8f) };
                return Scene(new C3_L01_V3_Back { _mediaPlayer = player }, new Node("film") { With = { player } }, player.picture);
            },
        }));
        film.Services.Stays = true;
        film.Play("film");
        var length = ((Clip)"tune:C4:2").Length;
        var part = (C3_L01_V3_Back)film.Player.CurrentPart!;
        bool Buttons() => film.Player.nextButtonObj!.Shown;
        film.Run(.4f);
        // The same call holds the film and lets it go on.
        part.PauseVideo();
        var place = film["🚀"].Position;
        // More time passes than the whole film takes, but while it is held none of it counts.
        film.Run(length + 1);
        Assert.False(Buttons());
        Assert.Equal(place, film["🚀"].Position);
        // It goes on from there.
        part.PauseVideo();
        // With the .4 from before the pause, .2 of the film is now left, so the buttons must still
        // be hidden. The .4 below goes .2 beyond the end.
        film.Run(length - .6f);
        Assert.False(Buttons());
        Assert.InRange(film["🚀"].Position.X, place.X + 1, 400);
        film.Run(.4f);
        Assert.True(Buttons());
        film.Player.Refresh();
        Assert.False(Buttons());
        // After Refresh the full length is needed again, which shows that the film began anew.
        film.Run(length + .2f);
        film.Player.Next();
        Assert.Equal(1, film.Services.Advanced);
    }

    [Fact]
    public void L01_V6_takes_the_right_sum_once()
    {
        Play("C3_L01_V6", (C2_L11_V7 its) =>
        [
            new(3.5f, "kite", Lines[0]),
            new(2, "balloon", its.price_val[0].priceDesc),
            new(1.1f, "$5 pay", its.price_val[0].priceDesc),
        ]);
        var shop = Part<C2_L11_V7>();
        // A wrong sum is gone, and so is one that is taken back.
        Assert.Equal((0, 0), (shop.tmpPrice, shop._score));
        // The $10 is cleared and does not count. The first $1 is the right sum, and the second
        // payment must change nothing, so the score is 100.
        foreach (var step in new[] { "$10", "clear", "$1", "pay", "$1", "pay" }) stage.Tap(step);
        Assert.Equal("Thank you!", stage.Subtitle);
        stage.Until(() => shop.questionNum == 1, 9);
        Assert.Equal((100, 1, Lines[1]), (shop._score, shop.questionNum, stage.Subtitle));
    }

    [Fact]
    public void L02_V8_brings_everybody_home()
    {
        Play("C3_L02_V8");
        stage.Run(1.1f);
        Assert.Equal(Lines[0], stage.Subtitle);
        var barn = Part<C3_L02_V8>();
        stage.Until(() => barn.isStart, 9);
        stage.Run(.5f);
        // The questions come in no fixed order, so the name is taken from the question that is
        // being asked.
        var who = barn.problems[barn.questionNum]._answer;
        stage.Tap(who);
        stage.Run(.8f);
        // The animal is on its way at .8 seconds and must appear at home by 1.1, when its card is
        // gone.
        Assert.False(stage[$"box of {who}"]["Image"].Shown);
        stage.Run(.3f);
        Assert.True(stage[$"box of {who}"]["Image"].Shown);
        Assert.False(barn.GetCardTransform(barn.cardTransList, who)!.Shown);
    }

    [Fact]
    public void L04_V2_drives_off_when_its_photo_is_found()
    {
        Play("C3_L04_V2");
        stage.Run(2);
        for (var i = 0; i < 4; i++) stage.Player.Next();
        stage.Run(3);
        var part = Part<PhotosPart>();
        Assert.Equal("motorbike", part.answerList[0]);
        stage.Tap(part.photos.Single(photo => photo.Name == "motorbike"));
        stage.Run(.5f);
        var bike = part.then[1]["Zarir's motorbike"];
        Assert.InRange(bike.Middle.X, 0, World.Width);
        stage.Run(1.9f);
        // The motorbike leaves past the left edge, where x is 0: still inside at .5 seconds,
        // outside by 2.4.
        Assert.True(bike.Middle.X < 0);
    }

    [Fact]
    public void L05_V6_has_Fox_do_what_was_read_also_when_it_is_wrong()
    {
        Play("C3_L05_V6");
        var quiz = Part<CardQuizPart>();
        stage.Until(() => quiz.canClick, 12);
        // The page is reached through a sign that is shown now, as each page has its own fox.
        var page = quiz.cardTransList.First(sign => sign.Shown).Parent!;
        var fox = page["fox"].Get<Actor>()!;
        stage.Tap(page["kick"]);
        stage.Run(.8f);
        // The question number is still 0, so the kick was a wrong answer, and Fox does it all the
        // same.
        Assert.Equal((0, Pose.Kick), (quiz.questionNum, fox.Pose));
        Assert.True(fox.Node.Shown);
    }

    [Fact]
    public void L05_V8_opens_its_buttons_a_little_before_a_question_is_over()
    {
        Play("C3_L05_V8");
        var quiz = Part<C3_L05_V8>();
        stage.Until(() => quiz.isStart, 12);
        var question = quiz.problems[quiz.questionNum];
        // The first tap comes .9 seconds before the clip's length is reached and is ignored. The
        // second comes at .7 before it and counts, so the buttons open in between.
        stage.Run(question._questionAudio!.Length - .9f);
        stage.Tap(question._answer);
        Assert.Equal(question._questionText, stage.Subtitle);
        stage.Run(.2f);
        stage.Tap(question._answer);
        Assert.Equal("You are right!", stage.Subtitle);
    }

    [Fact]
    public void L06_V3_gets_clean_place_by_place()
    {
        Play("C3_L06_V3", (C3_L06_V3 part) => [new(3.6f, "tail", part.problems[0]._wrongDescription!)]);
        var wash = Part<C3_L06_V3>();
        Assert.True(wash.wrong!.Shown);
        stage.Tap("leg");
        stage.Until(() => wash.normal!.Shown, 6);
        // The leg is tapped while the picture for a mistake is still shown, so it is not counted
        // as a second one.
        Assert.Equal(1, wash._clickWrongCount);
        stage.Tap("ear");
        Assert.True(wash.right!.Shown);
        // The hand that scratches has to be at the place tapped, with less than 2 units allowed
        // between them.
        Assert.True((wash.scratch!.WorldPosition - stage["ear"].Middle).Length() < 2);
        stage.Until(() => wash.questionNum == 1, 9);
        // Washing one place must leave the mud on all the others.
        Assert.Equal(["ear"], wash.cardTransList.Where(place => place["mud"].Get<Dirt>()!.IsClean).Select(place => place.Name));
        Assert.Equal(100, wash._score);
    }

    [Fact]
    public void L06_V4_showers_the_animals_until_two_jump_back_into_the_mud()
    {
        Play("C3_L06_V4");
        var shower = Part<C3_L06_V4>();
        Assert.True(stage.Until(() => shower.isStart && shower.canClick, 15));
        bool IsMuddy(string who) => stage[who]["waits"].Shown;
        var washed = new List<string>();
        while (shower.questionNum < shower.problems.Length)
        {
            // Its page turns with the next frame.
            stage.Frame();
            var (asked, pair) = (shower.questionNum, shower.problems[shower.questionNum]._answer.Split(','));
            Assert.Equal(3, shower.cardTransList.Count(animal => animal.Shown));
            Assert.All(pair, who => Assert.True(IsMuddy(who)));
            foreach (var who in pair) stage.Tap(who);
            Assert.All(pair, who => Assert.False(IsMuddy(who)));
            washed.AddRange(pair);
            // The wait also ends with the script, since after the last pair no further question
            // comes.
            Assert.True(stage.Until(() => shower.questionNum != asked && shower.canClick || Ends > 0, 12));
            if (Ends > 0) break;
        }
        // The names are sorted because the order of the questions does not matter here. Six names
        // mean three pairs, with no animal washed twice.
        Assert.Equal(["hippo", "owl", "parrot", "pig", "snail", "turtle"], washed.Order());
    }

    [Fact]
    public void L07_V1_swings_to_a_place_of_its_own_in_each_section()
    {
        Play("C3_L07_V1");
        stage.Run(1.6f);
        var way = Part<C3_L07_V1>();
        stage.Until(() => stage.Player.nextButtonObj!.Shown, 20);
        // The button waits for 1.5 seconds of opening, the first clip and 3.5 seconds more, with
        // .15 allowed for the steps in which time moves.
        Assert.Equal(1.5f + way.clipList[0]!.Length + 3.5f, (float)stage.World.Time, .15f);
        Assert.False(stage.Player.refreshButtonObj!.Shown);
        Assert.True(Root[0]["anim"].Shown);
        // Two steps forward and one back, without waiting, must end in section 1, whose place is
        // 300 to the left of the start.
        foreach (var press in new Action[] { stage.Player.Next, stage.Player.Next, stage.Player.Previous }) press();
        stage.Run(1);
        Assert.Equal(way.initialAnchoredPosition.X - 300, way.angelTransform!.LocalPosition.X, .5f);
        Assert.InRange(way.angelTransform.Angle, -3.1f, 3.1f);
    }

    [Fact]
    public void L07_V2_lets_the_child_touch_the_animals_at_the_end()
    {
        Play("C3_L07_V2", says => [new(2, "animal_2", says[0])]);
        for (var i = 0; i < 6; i++) stage.Player.Next();
        stage.Tap(Seen("animal 2"));
        Assert.Equal(Lines[2], stage.Subtitle);
        Assert.Equal([2], Enumerable.Range(0, 6).Where(i => stage[$"animal {i}"]["right"].Shown));
        // The button is gone while the animal's line is said and may be pressed again after 5.1
        // seconds.
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(5.1f);
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L08_V7_dresses_the_princess_bit_by_bit()
    {
        Play("C3_L08_V7");
        var dressing = Part<C3_L08_V7>();
        stage.Until(() => dressing.canClick, 5);
        for (var i = 0; i < dressing.problems.Length; i++)
        {
            // Nothing is worn before the first answer. After that one picture is shown, the one
            // for the last answer: at i = 2 it is picture 1.
            Assert.Equal(i == 0 ? [] : [i - 1], Enumerable.Range(0, 5).Where(k => dressing._princessList[k].Shown));
            // The answer names the thing to drag and then the place it goes to.
            var pair = dressing.problems[i]._answer.Split(',');
            stage.Drag(stage[pair[0]].Middle, stage[pair[1]].Middle);
            stage.Until(() => dressing.questionNum == i + 1, 6);
        }
        Assert.True(dressing._princessList[4].Shown);
        stage.Run(.9f);
        Assert.Equal(0, Ends);
        stage.Run(.2f);
        // The script ends about a second after the last piece, and the dressing itself gives no
        // points.
        Assert.Equal((1, 0), (Ends, dressing._score));
    }
}

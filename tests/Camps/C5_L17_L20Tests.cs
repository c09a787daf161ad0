/*
 * Plays scripts of camp 5 in which things are given back, a car is steered, photos are taken and
 * Panda is dressed. The expected answers are mostly read from the running part's own problems and
 * lists, so the tests follow the lesson's data. Each answer waits until the part listens, and the
 * effect is then read from the nodes on the stage.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>Lessons 17 to 20 of camp 5.</summary>
public class C5_L17_L20Tests : ScriptTests
{
    T The<T>() where T : Part => (T)stage.Player.CurrentPart!;

    [Fact]
    public void L17_V8_gives_ten_animals_back_what_is_theirs()
    {
        Play("C5_L17_V8");
        var part = The<C5_L17_V8>();
        // The first intersectionNo entries of problems are pages to be told, and the questions
        // follow. questionNum counts both, so a slot's index is questionNum less intersectionNo.
        for (var page = 0; page < part.intersectionNo; page++)
        {
            stage.Until(() => stage.Player.nextButtonObj!.Shown, 20);
            stage.Player.Next();
        }
        foreach (var question in part.problems[part.intersectionNo..])
        {
            stage.Until(() => part.canClick && part.problems[part.questionNum] == question, 20);
            // The answer is a comma-separated list of numbers, and its first number is the index
            // of the thing to drag. "3,1" would pick item 3.
            int[] pair = [.. question._answer.Split(',').Select(int.Parse)];
            Assert.Equal(4, part.dragItemsList.Count(item => item.Parent!.Shown));
            stage.Drag(part.dragItemsList[pair[0]].Middle, part.slotItemsList[part.questionNum - part.intersectionNo]!.Middle);
        }
        stage.Run(9);
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L19_V7_drives_where_it_is_told_and_comes_home_again()
    {
        Play("C5_L19_V7");
        var part = The<C5_L19_V7>();
        // The corner of road i belongs to problem i. The nodes are collected once, but their Shown
        // and Middle are read later, after each drive.
        Node[] corners = [.. Root.AllBelow<OutOfTheCar>().Single().Node.Children.Take(8).Select(road => road[OutOfTheCar.Corner])];
        foreach (var (i, question) in part.problems[..^1].Index())
        {
            stage.Until(() => part.canClick && part.problems[part.questionNum] == question, 9);
            stage.Run(.2f);
            // The corner of the drive before must be gone again before the next order is given.
            Assert.DoesNotContain(corners, corner => corner.Shown);
            stage.Tap(part.btnsList[int.Parse(question._answer)]);
            stage.Run(1.5f);
            Assert.True(corners[i].Shown);
            // The corner has to come to rest at x = 960, give or take 1.
            Assert.Equal(960, corners[i].Middle.X, 1f);
        }
        stage.Until(() => Ends == 1, 12);
    }

    [Fact]
    public void L20_V5_tells_a_page_at_a_time_and_then_takes_photos()
    {
        var part = Open<PhotosPart>("C5_L20_V5");
        Node[] pages = [.. Root.AllBelow<Flash>().Select(flash => flash.Node)];
        for (var i = 0; i < 5; i++)
        {
            // Comparing the whole list of visible pages proves that page i is there and that no
            // other page is.
            Assert.Equal([i], Enumerable.Range(0, 5).Where(page => pages[page].Shown));
            Pages(1);
        }
        Assert.DoesNotContain(pages, page => page.Shown);
        stage.Until(() => part.isCanClick, 5);
        Assert.Equal(3, part.photos.Count(photo => photo.Shown));
    }

    [Fact]
    public void L20_V7_puts_on_Panda_what_was_read()
    {
        var part = Open<GladDragPart>("C5_L20_V7");
        // Panda stands inside the slot, so the cards are dropped on the slot and the clothes are
        // read from the actor below it.
        var panda = part.slotItemList[0].Below<Actor>()!;
        void Bring(string word)
        {
            stage.Drag(part.dragItemList.First(card => card.Name == word).Middle, part.slotItemList[0].Middle);
            stage.Run(.5f);
        }
        stage.Until(() => part.canClick, 9);
        // Gloves are the wrong card and must leave Panda undressed; boots, tried next, must still
        // be accepted.
        Bring("gloves");
        Assert.Equal(Clothes.None, panda.Clothes);
        Bring("boots");
        Assert.Equal(Clothes.Boots, panda.Clothes);
    }
}

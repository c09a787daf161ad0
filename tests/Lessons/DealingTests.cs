/*
 * Checks how the answers of a page are laid out, so that neither place nor size gives the right
 * one away. Farm supplies parts in which the cow is always right and is drawn in the middle and
 * larger. PagesOf builds such a part and returns its answers page by page from left to right, so
 * an index in a page is a place on the screen. Most tests compare those places, and the last one
 * plays a part to see the authored layout return.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>A child finds no answer by its place or its size.</summary>
public class DealingTests
{
    static DealingTests() => ComponentTypes.Register(typeof(Part).Assembly);

    /// <summary>
    /// BuildPart finds these parts by the names of the methods, which the tests pass as text.
    /// </summary>
    public sealed class Farm : Lesson
    {
        // As authors make them: what is asked for stands in the middle, and larger.
        static QuestionPage Asked(string line, Func<Node, Node>? page = null, Node? on = null) => new(line, "cow", (page ?? (p => p))(Page(Place.Farm,
            on, Spot("pig", "🐖", -500, -200, 300), Spot("cow", "🐄", 0, -100, 500, Pic("🐄", 0, -100, 500), Pic("🎩", 0, 200, 200)), Spot("hen", "🐔", 500, -200, 300))));

        /// <summary>
        /// Nothing here depends on a place, so the nine pages may be dealt freely.
        /// </summary>
        public Node V1() => AskOnPages(Place.Farm, "pip", [.. Enumerable.Range(0, 9).Select(i => Asked($"Who says moo {i}?"))]);

        /// <summary>
        /// Each page has its own reason to stay as drawn: the question says "between", the page is
        /// marked with Stays, or a table is drawn with the answers.
        /// </summary>
        public Node V2() => AskOnPages(Place.Farm, "pip", Asked("Who stands between them?"), Asked("Who says moo?", page => page.Stays()), Asked("Who is on the table?", on: Group("table", 0, -390, 400, 120, new Shape())));

        /// <summary>
        /// Two more animals make five answers, and pip at -700 takes up the left edge.
        /// </summary>
        public Node V3() => AskOnPages(Place.Farm, "pip", [.. Enumerable.Range(0, 9).Select(i => Asked($"Who says moo {i}?", on: Friend("pip", -700)).Or("🐕", "🐈"))]);

        // Only the third mistake leads on.
        public Node V4()
        {
            var quiz = V3();
            quiz.Get<QuizPart>()!.wrongMaxCount = 2;
            return quiz;
        }
    }

    /// <summary>
    /// Answers with the same parent belong to one page, and the pages keep the order in which they
    /// first appear. Each call builds the part anew, so two calls can be compared.
    /// </summary>
    static Node[][] PagesOf(string part) => [.. new Farm().BuildPart(part).Get<CardQuizPart>()!.cardTransList.GroupBy(answer => answer.Parent).Select(page => page.OrderBy(answer => answer.Position.X).ToArray())];

    [Fact]
    public void Answers_wait_in_other_places_each_time_and_at_one_size_always_the_same_for_a_part()
    {
        var pages = PagesOf("V1");
        int[] places = [.. pages.Select(page => Array.FindIndex(page, answer => answer.Name == "cow"))];
        Assert.Equal([0, 1, 2], places.Distinct().Order());
        // No place may be right three times running. With nine pages i goes from 2 to 8.
        Assert.DoesNotContain(Enumerable.Range(2, places.Length - 2), i => places[i] == places[i - 1] && places[i] == places[i - 2]);
        // Drawn at 500 against 300, the cow would give 1.67.
        Assert.All(pages, page => Assert.InRange(page.Max(answer => answer.Width) / page.Min(answer => answer.Width), 1, 1.1f));
        // A second build must deal the same places, so a part looks alike each time it is made.
        Assert.Equal(places, PagesOf("V1").Select(page => Array.FindIndex(page, answer => answer.Name == "cow")));
    }

    [Fact]
    public void Where_the_place_tells_something_it_stays() =>
        Assert.All(PagesOf("V2"), page => Assert.Equal(("cow", 0), (page[1].Name, page[1].Position.X)));

    /// <summary>
    /// Five cards of one width must not crowd: neighbours lie more than .8 of a width apart, and
    /// the first stays right of -550, clear of pip.
    /// </summary>
    [Fact]
    public void More_to_choose_from_lies_beside_the_others_where_nobody_stands()
    {
        var pages = PagesOf("V3");
        Assert.All(pages, page =>
        {
            Assert.Equal(5, page.Length);
            Assert.All(page, answer => Assert.Equal(page[0].Width, answer.Width, 1));
            Assert.All(page.Zip(page.Skip(1)), two => Assert.True(two.Second.Position.X - two.First.Position.X > .8f * two.First.Width));
            Assert.True(page[0].Position.X > -550);
        });
        Assert.True(pages.Select(page => Array.FindIndex(page, answer => answer.Name == "cow")).Distinct().Count() > 2);
    }

    /// <summary>
    /// Tries the habits of starting at the left, at the right or in the middle, and taking the next
    /// nearest after that. Of nine pages at most 9 / 2 + 1 = 5 may be won that way. By plain chance
    /// two tries among five answers would win 3.6 pages and three tries 5.4.
    /// </summary>
    [Theory]
    [InlineData("V3", 2)]
    [InlineData("V4", 3)]
    public void Who_always_begins_at_the_same_place_misses_many_answers(string part, int tries)
    {
        Func<Node, float>[] habits = [answer => answer.Position.X, answer => -answer.Position.X, answer => MathF.Abs(answer.Position.X)];
        var pages = PagesOf(part);
        Assert.All(habits, habit => Assert.InRange(pages.Count(page => page.OrderBy(habit).Take(tries).Any(answer => answer.Name == "cow")), 0, pages.Length / 2 + 1));
    }

    /// <summary>
    /// While the question is open the cards stand where they were dealt. After the right tap they
    /// must be back at the positions given in Asked, with the hat that belongs to the cow's picture
    /// in view.
    /// </summary>
    [Fact]
    public void When_the_right_one_is_found_all_stand_as_the_page_was_made()
    {
        var stage = new LessonStage(new BuiltInContent(new() { ["farm"] = () => new Farm().BuildPart("V1") }));
        stage.Play("farm");
        var quiz = (CardQuizPart)stage.Player.CurrentPart!;
        Assert.True(stage.Until(() => quiz.canClick, 8));
        stage.Tap(quiz.cardTransList.First(answer => answer is { Shown: true, Name: "cow" }));
        stage.Run(.5f);
        Assert.Equal([("cow", new(0, -100)), ("hen", new(500, -200)), ("pig", new(-500, -200))], quiz.cardTransList.Where(answer => answer.Shown).Select(answer => (answer.Name, answer.Position)).OrderBy(answer => answer.Name));
        Assert.Contains(quiz.Node.AllBelow<Picture>(hidden: false), picture => picture.Sprite?.Name == "🎩");
    }
}

/*
 * Builds a quiz of ten pages in which friends wish for fruit and Bear tastes. Nine pages come from
 * Asked, which puts four things on a table beside the waiting friend and gives the right one its
 * happy ending; the last asks for a friend instead. The pages are numbered as they are made, so
 * their order counts. The finished quiz then goes into the closing scene.
 */
namespace Kestova.Camps;

// Everybody gets the fruit that suits them.
public sealed partial class C4_L11
{
    /// <summary>
    /// Made once and used both on the table and in Bear's hand, so that he eats the same berries
    /// that were chosen. The question asks for something blue, so the colour matters.
    /// </summary>
    static readonly Sprite blue = Dyed("🫐", "#3F74EA");

    // At the harbour everybody wishes for something, and Bear tastes.
    public Node V8()
    {
        const string line = "My friends want fruit salad. Can you help me?";
        // Constants, because x is a default argument of Wants and the static helpers can't use
        // ordinary locals.
        const float x = -400, right = 770;
        // Names without a case go to PictureOf. The kiwi lies there whole, as the brown ball of
        // its question.
        static Sprite Look(string name) => name switch { "melon" => "🍈", "blueberries" => blue, "bowl" => "salad/0", "spoon" => "🥄", "fork" => "🍴", "chopsticks" => "🥢", "kiwi" => "whole kiwi", _ => PictureOf(name) };
        static Node Fruit(string name, float at) => Pic(Look(name), at, -90, name == "kiwi" ? 298 : 288).Floating();
        var turn = 0;
        // Here waits does two things: it is drawn, and its place decides where the table goes. The
        // right name must not be among the others, or two spots would count as right.
        QuestionPage Asked(string asked, string answer, string[] others, Backdrop place, float aside, Node waits, params IReadOnlyList<IPiece?> then)
        {
            // Hands over the old number and then raises it; the table's colour sees the new one.
            // The first page therefore passes 0 and gets the colour for 1, #FFC2DA.
            string[] all = [.. Among(answer, turn++, others)];
            // Who wishes for something stands now on this side of the table, now on that.
            var table = waits.Position.X > 0 ? -10 : 365;
            // The colour changes from page to page with turn, while the side depends only on the
            // friend.
            return new(asked, answer, View(place, 1.3f, aside, 40,
            [
                waits, Table(table, NearFeet, 1160, 200, turn % 2 == 0 ? "#8FD3F5" : "#FFC2DA"),
                .. all.Select((name, n) =>
                {
                    // Four places, 284 apart, around the middle of the table: at 365 they are -61,
                    // 223, 507 and 791. With spots of 276 the row is 1128 wide, just within the
                    // table's 1160, so another number of names needs new figures here.
                    var at = table - 426 + n * 284;
                    // Only the right spot gets any pieces. The first of them refers to the waiting
                    // friend, who must not stay beside the happy one.
                    return Spot(name, at, -96, 276, 276, Fruit(name, at), name == answer ? [new Instead { of = waits }, .. then] : []);
                }),
            ]));
        }
        // Whoever is to stand on the right needs at: right; the table then moves left by itself.
        static Node Wants(string who, Pose pose = Pose.Beg, float size = 1.2f, float at = x) => Friend(who, at, pose, size, NearFeet).Feels(Feeling.Hungry);
        static Node Person(string who, float at) => Friend(who, at, Pose.Stand, 1.1f, NearFeet);

        // Runs only when the lambda is called, and turn starts to count from there. The last page
        // is made without Asked and leaves turn alone. Its view holds three friends, and Panda is
        // handed over through Or as one more wrong answer, drawn by Person like the others.
        var quiz = By(new C4_L11_V8 { init_str = line, init_audio = Spoken(line) }, () => AskOnPages(Place.Market, "bear",
            Asked("Fox is thirsty, and there is water in it.", "coconut", ["cherry", "pineapple", "strawberry"], new(Place.Beach), 0, Wants("fox"),
                Friend("fox", x, Pose.Drink, 1.2f, NearFeet, Coconut).Feels(Feeling.Yummy), Pic("💦", x + 130, 330, 230).Comes(.3f)),
            Asked("Mouse wears them on her head. Two, please!", "cherry", ["watermelon", "strawberry", "coconut"], new(Place.Market), 200, Wants("mouse", size: 1.6f, at: right),
                Friend("mouse", right - 70, Pose.Dance, 1.5f, NearFeet, wears: Cherry), Pic("🎶", right - 330, 300, 190).Comes(.3f)),
            // Bear helps, and a little less is carried.
            Asked("It's green outside, and Panda can't carry it alone.", "watermelon", ["strawberry", "pineapple", "cherry"], new(Place.Street), -200, Wants("panda"),
                Friend("panda", x - 100, Pose.PointUp, .85f, NearFeet).FacingRight(), Friend("bear", x + 280, Pose.PointUp, .85f, NearFeet), Pic(Watermelon, x + 90, 260, 560).Wobbles(5, .3f).Wobbles(5, 1)),
            Asked("Rabbit wants the brown ball. It's green inside!", "kiwi", ["strawberry", "cherry", "blueberries"], new(Place.Garden), 100, Wants("rabbit", at: right),
                Friend("rabbit", right, Pose.Eat, 1.2f, NearFeet, Kiwi).Feels(Feeling.Yummy)),
            Asked("Pip wants to be a queen. Which fruit has a crown?", "pineapple", ["melon", "coconut", "cherry"], new(Place.Island), -100, Wants("pip", size: 1.35f),
                Friend("pip", x, Pose.Cheer, 1.35f, NearFeet, wears: "pineapple hat").Feels(Feeling.Proud), Pic("✨", x + 260, 330, 200).Comes(.3f)),
            Asked("Owl wants something red, but only one, please!", "strawberry", ["blueberries", "pineapple", "cherry"], new(Place.Market, Mood.Evening), 0, Wants("owl", size: 1.3f, at: right),
                Friend("owl", right, Pose.Eat, 1.3f, NearFeet, Strawberry).Feels(Feeling.Yummy), Pic("❤️", right - 230, 330, 170).Comes(.2f), Pic("❤️", right + 200, 260, 200).Comes(.5f)),
            Asked("It's green outside, and it's green inside, too.", "melon", ["watermelon", "cherry", "coconut"], new(Place.Beach, Mood.Evening), 200, Wants("bear", Pose.Think),
                // It rolls away with him.
                AsOne(Pic("🍈", 0, -230, 420).Floating().Turns(-90, .3f, 2), Friend("bear", 0, Pose.Cheer, .85f, -80).Meant().Feels(Feeling.Surprised)).At(x + 30, 0).Moves(x + 130, 0, .3f, 2)),
            Asked("They are small, round and blue. Bear wants them all!", "blueberries", ["strawberry", "pineapple", "cherry"], new(Place.Market), -200, Wants("bear"),
                Friend("bear", x, Pose.Eat, 1.15f, NearFeet, blue).Feels(Feeling.Yummy), Pic("💙", x + 260, 330, 190).Comes(.4f)),
            Asked("Everything goes in here, and then we eat.", "bowl", ["spoon", "fork", "chopsticks"], new(Place.Market), 100, Wants("panda", Pose.Hold),
                Friend("mouse", x + 20, Pose.Cheer, 1, -60).Floating().Meant(), Pic("salad/9", x + 20, -130, 560)),
            new QuestionPage("Who says: I have to taste everything first?", "bear", View(Place.Garden, Mood.Evening, 1.3f, 0, 40,
                Spot("owl", x - 20, -130, 320, 580, Person("owl", x - 20)),
                Spot("bear", 250, -130, 320, 580, Person("bear", 250), Friend("bear", 250, Pose.Stand, 1.2f, NearFeet).Round(1).Feels(Feeling.Yummy), Pic("salad/0", 640, -330, 260)),
                Spot("rabbit", 790, -130, 320, 580, Person("rabbit", 790)))).Or([Spot("panda", 0, -130, 320, 580, Person("panda", 0))])));
        return Closing(quiz, Grows.Cake).Ends("bear", "A fruit cake for everyone! I only have to taste it first.");
    }
}

using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A hot day at the pond: Mei takes photos, and then everybody gets what they need.
public sealed partial class C2_L18
{
    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        View(new(Place.Park), 1.3f, 280, 60,
            Near("bench", 70, -230, 640),
            Friend("fox", -90, Pose.Sit, .62f, -330).Feels(Feeling.Happy),
            Friend("panda", 110, Pose.Sit, .66f, -330).Feels(Feeling.Laughs),
            Friend("mouse", 280, Pose.Wave, .5f, -200).Floating(),
            Near("wildflowers", 400, -390, 330)),
        // He takes it to bed.
        View(new(Place.Bedroom, Mood.Night), 1.4f, 300, 0,
            Friend("grandpa", 70, Pose.Hold, .86f, -400).Feels(Feeling.Content),
            Pic("chessboard", 90, -255, 320).Floating()).Bare(),
        // Nobody needs it as much.
        View(new(Place.Park), 1.5f, -300, 40,
            Pic("🌞", 310, 60, 190).Floating().Wobbles(10, .2f),
            Pic("puddle", 30, -370, 520).Floating(),
            Pic("⛄", 0, -150, 470),
            Pic("🪭", 240, -190, 260).Floating().Wobbles(18, .2f).Wobbles(18, .9f).Wobbles(18, 1.6f),
            Pic("💧", -130, -80, 70).Floating().Moves(-150, -330, .4f, 1)),
        View(new(Place.Garden), 1.5f, 200, 40,
            Friend("mouse", -260, Pose.Push, .8f, -390).AtIt().FacingRight().Feels(Feeling.Effort).Moves(-120, -390, .1f, .9f),
            Pic("🍵", 50, -190, 400).Moves(190, -190, .1f, .9f)),
        View(new(Place.River, Mood.Evening), 1.4f, 0, 200,
            Stretched("scenery/sea", 0, -330, 1980, 560).Lit("#F0B8C8"),
            AsOne(Friend("🐥", 190, Pose.Cheer, .4f, -110).Floating(), Pic("🦢", 80, -110, 500).Floating()).At(300, 0).Moves(0, 0, 0, .9f)));

    // Swans dive, birds fly their loops, and whoever gets a fan or a cup is a new person.
    public Node V5()
    {
        static Node Dives(float x, float y, float size) => Spot("swan", x, y, size, size,
            Pic("🦢", x, y, size).Floating(),
            Pic("🦢", x, y, size).Floating().Turns(-75, .1f, .3f).Turns(0, 1, .3f),
            Pic("💦", x - 60, y + 60, 130).Comes(.3f).Leaves(1.2f),
            Pic("🐟", x - size * .5f, y + size * .16f, 75).Floating().Comes(1.2f));
        static Node Sings(float x, float y) => Spot("bird", x, y, 190, 180,
            Pic("🐦", x, y, 180).Floating(),
            Pic("🐦", x, y, 180).Floating().Loops(60),
            Pic("🎵", x + 90, y + 90, 100).Comes(1.1f));
        static Node IsHot(string who, float x, float y, float size) => Spot("fan", x + 30, y + 120, 270, 290,
            AsOne(Friend(who, x, Pose.SitOnTheGround, size, y).Feels(Feeling.Tired), Pic("🪭", x + 125, y + 55, 165)),
            Friend(who, x, Pose.SitOnTheGround, size, y).Feels(Feeling.Content),
            Pic("🪭", x + 125, y + 150, 200).Floating().Wobbles(20, 0).Wobbles(20, .7f).Wobbles(20, 1.4f),
            Pic("💨", x - 20, y + 330, 110).Comes(.2f).Leaves(1.8f));
        static Node IsThirsty(string who, float x) => Spot("cup", x, 0, 230, 360,
            AsOne(Friend(who, x, Pose.Stand, .58f, -190).Feels(Feeling.Hungry).Looks(0, -6).Floating(), Pic("🍵", x, -80, 140).Floating()),
            Friend(who, x, Pose.Drink, .58f, -190, "🍵").Feels(Feeling.Yummy).Floating());

        Node[] things =
        [
            Dives(-800, 130, 220), Dives(-320, 135, 220), Dives(-560, 60, 280),
            Sings(190, 330), Sings(530, 290), Sings(830, 330),
            IsThirsty("fox", 270), IsThirsty("panda", 530), IsThirsty("jun", 790),
            IsHot("grandma", -830, -360, .52f), IsHot("bear", -340, -365, .55f), IsHot("rabbit", 660, -445, .56f),
        ];
        return On(Place.Park, Scene(
            new MultiSelectPart
            {
                itemlist = things,
                items = [.. things.Select(t => new Card { _identifier = t.Name })],
                problems =
                [
                    Ask("Look at the water! Find all the swans.", "swan"),
                    Ask("It's so hot! Find all the fans.", "fan"),
                    Ask("Peep, peep! Find all the little birds.", "bird"),
                    Ask("Everybody wants tea! Find all the cups.", "cup"),
                ],
            },
            [
                Landscape(new(Place.Park), 1.3f, -280, 120),
                Near("pond", -560, 20, 1100),
                Near("oak", 520, 170, 1250),
                .. things[..9],
                Plank(530, -165, 830, 76),
                .. things[9..],
            ]));
    }
}

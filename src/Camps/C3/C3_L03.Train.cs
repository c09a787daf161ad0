/*
 * Builds a reading page as a train of six wagons, one for each word card. ReadTheCard makes the
 * scene from six pairs of a word and its picture, and V7 then rearranges it: the cards move onto
 * the sides of the wagons, and Bear into an engine at the head. WagonAt gives the x of a wagon to
 * the pictures, the drawn wagons and the cards alike, so the three stay in line only while they go
 * through it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Bear drives the little ones home. Their names are on the wagons.
public sealed partial class C3_L03
{
    const float wagon = 252;

    /// <summary>
    /// For i from 0 to 5 the centres are -488, -236, 16, 268, 520 and 772.
    /// </summary>
    static float WagonAt(int i) => -488 + i * wagon;

    public Node V7()
    {
        const float floor = -218;
        // In the order of the cards, which is that of the alphabet.
        string[] train = ["calf", "chick", "kitten", "lamb", "nest", "puppy"];
        // Paint i belongs to train[i], so both arrays need the same length and order.
        Color[] paints = ["#F4586C", "#FFB23E", "#57B96A", "#4EA5EE", "#A06ED8", "#FF8A5B"];
        // A name that isn't in train has index -1 and lands at -740, left of the first wagon.
        float Of(string name) => WagonAt(Array.IndexOf(train, name));
        // Each of them stands on its wagon, and has there what its sentence tells.
        Node On(string name, params IEnumerable<IPiece?> with) => Group(name, Of(name), floor + 130, 240, 260, with);
        // Two of these take turns, one of them mirrored: the plain one is gone from .5 to .8 while
        // the other shows, and so on until 2. That makes the puppy turn round and round.
        static Node Runs() => Pic(Doing("🐕", Pose.Run), 0, -20, 260);
        var scene = ReadTheCard(
            [
                (Taught("chick", "The chick was in an egg."), On("chick", Pic("🐣", 0, 0, 270))),
                (new("lamb", lamb, "The lamb jumps over the flowers.", ""), On("lamb",
                    Pic("🌷", -60, -75, 110), Pic("🌼", 50, -75, 110), Pic(Doing("🐑", Pose.Jump), 0, 80, 240).Bobs(0, 60, .8f).Bobs(0, 60, 1.6f))),
                (new("puppy", puppy, "The puppy runs after his tail.", ""), On("puppy",
                    Runs().Leaves(.5f).Appears(.8f).Leaves(1.1f).Appears(1.4f).Leaves(1.7f).Appears(2),
                    Runs().Mirrored().Appears(.5f).Leaves(.8f).Appears(1.1f).Leaves(1.4f).Appears(1.7f).Leaves(2))),
                (new("calf", calf, "The calf drinks a lot of milk.", ""), On("calf",
                    Pic("🍼", -20, 70, 380).Turned(-24), Pic(Doing("🐄", Pose.Sit), 30, -20, 230))),
                (Taught("nest", "The nest is high up in a tree."), On("nest",
                    Pic("🌳", 0, 95, 450), Pic("🪺", 0, 185, 200))),
                (new("kitten", kitten, "The kitten plays with a ball.", ""), On("kitten",
                    Pic("🧶", 0, -30, 230), Pic(Doing("🐈", Pose.Cheer), 0, 140, 220).Wobbles(8, .5f).Wobbles(8, 1.3f))),
            ],
            Landscape(new(Place.Hills), 1.3f, 0, 100),
            Stretched("scenery/tracks", 0, -385, 1960, 60),
            AsOne(train.SelectMany((_, i) => new[]
            {
                Box(WagonAt(i) - wagon / 2, -320, 50, 18, 6, "#5C6478"),
                Box(WagonAt(i), -262, wagon - 16, 150, 24, paints[i], paints[i].Darker(.25f)),
                Oval(WagonAt(i) - 66, -352, 78, 78, "#5A5F7A", "#3A3F58"),
                Oval(WagonAt(i) + 66, -352, 78, 78, "#5A5F7A", "#3A3F58"),
            })));
        scene["ropes"].Destroy();
        foreach (var card in scene.Children.Where(c => c.Name.StartsWith("card ", StringComparison.Ordinal)).ToArray())
        {
            // The last character is the number of the card: "card 1" gives 0, the calf's wagon. It
            // reads a single digit, so it holds for nine cards at most.
            var i = card.Name[^1] - '1';
            (card.Position, card.Size) = (new(WagonAt(i), -262), new(wagon - 30, 126));
            // It turns over above its wagon.
            card["right"].Position = new(0, 330);
            var face = card["face"];
            // The card is now 222 by 126, inside a wagon side of 236 by 150, and its face and text
            // have to shrink with it.
            face.Size = face["text"].Size = card.Size;
            face["text"].Get<Label>()!.FontSize = 60;
        }
        // Bear stands in his engine.
        var driver = scene.Children.First(c => c.Get<Actor>() is not null);
        (driver.Position, driver.Zoom) = (new(-720, -210), .62f);
        // Right after the driver means in front of him, as later pieces are drawn over earlier
        // ones.
        scene.Add(AsOne(Pic("smoke", -880, 60, 170).Floating(), Pic("🚂", -770, -190, 430).Floating()), driver.Index + 1);
        return scene;
    }
}

/*
 * Builds V6, where a missing word is put into each of seven sentences about Bear's pancakes.
 * MissingWords.Ask makes the quiz from the sentences, the words and a function that draws each
 * scene before and after the word is found. Afterwards V6 goes through the finished pages and
 * moves the words and the gap to the positions in its places table, so that they keep clear of
 * that page's picture. The table and the questions are matched by index alone.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Bear wants pancakes, and with each word Owl gets one page further.
public sealed partial class C11_L20
{
    /// <summary>
    /// Seen wraps a scene in a node enlarged by 1 / .92, about 1.087, and raised by 49. Coordinates
    /// in the scenes are therefore not directly those of the places table, which holds the gap
    /// first and then the positions of three words.
    /// </summary>
    public Node V6()
    {
        // On the same measure as the words, which belong to what is seen.
        static IEnumerable<IPiece?> Seen(params IEnumerable<IPiece?> there) => [new Node("seen") { Position = new(0, 49), Scale = new(1 / .92f), With = { there } }];
        static Node Stands(string who, float x, Pose pose, Sprite? holds = null, float size = 1.1f) => Friend(who, x, pose, size, -385, holds);
        // Each pancake lies .36 of its size above the last and appears .2 later. With size 230
        // from y 95, three of them are at 95, 177.8 and 260.6, coming at .1, .3 and .5. The lowest
        // is made first, so the upper ones cover it.
        static Node Stack(float x, float y, int count, float size) => AsOne(Enumerable.Range(0, count).Select(i => Pic("🥞", x, y + i * size * .36f, size).Floating().Comes(.1f + i * .2f)));
        static Vector2[] Below(float x, float y) => [new(x, y), new(x, y - 185), new(x, y - 370)];
        // Three places in a row around x: Beside(250, -105) gives -160, 250 and 660.
        static Vector2[] Beside(float x, float y, float far = 410) => [new(x - far, y), new(x, y), new(x + far, y)];

        (Vector2 Gap, Vector2[] Words)[] places =
        [
            (new(-230, 385), Below(325, 315)), (new(250, 385), Beside(250, -105)), (new(0, 385), Below(-690, 260)), (new(110, 385), Below(690, 315)),
            (new(0, 385), Beside(0, -105, 366)), (new(-60, 400), Below(690, 250)), (new(-40, 400), Below(670, 260)),
        ];
        // The word in brackets is repeated as the right answer, and the next text holds the two
        // wrong ones, which makes three words for three places. The function gets found as false
        // or true and returns the whole scene for that state, so things that should stay must be
        // in both. A null in the list stands for nothing to show.
        var quiz = MissingWords.Ask(new NamedHere(), Place.Kitchen,
            new("Bear wants pancakes! Who knows how? Find the word [internet].", "internet", "website, password", "The internet knows a million pancakes!", new(Place.Kitchen), found => Seen(
            [
                OnWall(-30, 1140, Pic(Internet, -230, 65, 480).Floating()), Stands("owl", -770, found ? Pose.Cheer : Pose.Point).FacingRight(), Stands("bear", 775, found ? Pose.Cheer : Pose.Think, size: 1),
                .. found ? Around(6, 215).Select((at, i) => Pic("🥞", -230, 65, 170).Floating().Moves(at.X - 230, at.Y + 55, .1f + i * .1f, .4f)) : [],
            ])),
            new("Where are the best pancakes? Bear starts to [search].", "search", "link, stranger", "Search for pancakes, and here they come!", new(Place.Kitchen, Mood.Evening), found => Seen(
            [
                OnWall(250, 1300, found ? [] : [Pic(Search, 40, 155, 300).Floating(), Pic("🥞", 430, 155, 300).Floating()]), Stands("bear", -690, found ? Pose.Eat : Pose.Point, found ? "🥞" : null, 1.2f).FacingRight(),
                .. found ? InRows(8, 4, 290, 190, 250, 150).Select((at, i) => Pic("🥞", 430, 155, 210).Floating().Moves(at.X, at.Y, .1f + i * .1f, .3f)) : [],
            ])),
            new("A blue word! Touch it, and the next page opens. It's a [link].", "link", "private, stranger", "Oh! This link leads to a hungry penguin.", new(Place.Snow), found => Seen(
            [
                // The page is as large as the world, and behind it lies the next one.
                found ? Stands("🐧", -60, Pose.Hold, "🥞", 1.25f).Feels(Feeling.Yummy).Comes(.1f)
                    : AsOne(Box(0, 0, 2200, 1300, 0, "#F6FAFF", "#CFE3F8"), Text("pancakes", 190, 0, 130, 900, color: "#1C62F2", weight: 800), Box(0, 36, 800, 18, 9, "#1C62F2"), Pic("👆🏻", 90, -110, 330).Floating()),
                Stands("owl", 680, found ? Pose.Mouth : Pose.Point, size: 1.25f),
            ])),
            new("A title, a picture and a recipe: Owl reads a whole [website].", "website", "internet, password", "The website says: throw it high!", new(Place.Kitchen), found => Seen(
            [
                OnWall(290, 1240, Text("Pancakes", 120, 110, 240, 700, color: "#2B63B8", weight: 800), Pic("🥞", -60, -20, 330).Floating(), AsOne(Enumerable.Range(0, 4).Select(i => Box(290 - i % 2 * 30, 90 - i * 62, 290 - i % 2 * 60, 26, 13, "#9FB4CF")))),
                Stands("owl", -640, found ? Pose.Shoulders : Pose.Point, size: 1.1f).FacingRight(), found ? Pic("🥞", -60, -20, 270).Floating().Moves(-640, 285, .1f, .6f) : null,
            ])),
            new("Only Bear knows these six stars. They're his [password].", "password", "search, link", "Don't look, Owl! A password is a secret.", new(Place.Bedroom, Mood.Night), found => Seen(
            [
                OnWall(0, 1160, found ? Stack(0, 95, 3, 230) : Pic(Password, 0, 155, 330).Floating()),
                Stands("bear", -780, found ? Pose.Hush : Pose.Think, size: 1).FacingRight(), Stands("owl", 775, found ? Pose.Eyes : Pose.Stand),
            ])),
            // He calls, and his cave fills the screen.
            new("Who's that? Bear has never met him. He's a [stranger].", "stranger", "website, internet", "Click! A stranger gets no pancakes.", new(Place.Cave, Mood.Night), found => Seen(
            [
                found ? Box(0, 0, 2100, 1200, 0, "#2A3042") : Carl(-60, Pose.Beg, .98f, -385),
                Box(0, 0, 1960, 1120, 70, Color.Clear).Edged(50, "#2A3042"),
                Box(-690, -30, 470, 590, 44, Color.White), Group("Bear", -690, -30, 430, 550, new Mask { Radius = 30 }, Landscape(new(Place.Kitchen), .6f), Friend("bear", 0, found ? Pose.Eat : Pose.Refuse, 1, -330, found ? "🥞" : null).Feels(found ? Feeling.Yummy : Feeling.Surprised)),
                found ? Stack(-60, -210, 4, 330) : null,
            ])),
            // The words hold on to the fridge.
            new("Bear's own recipe! Nobody may read it. It's [private].", "private", "internet, search", "It's private, Owl. But you may eat it!", new(Place.Kitchen, Mood.Evening), found => Seen(
            [
                Box(670, 50, 500, 900, 50, "#BFE9E4", "#7FC4BE"), Box(670, -200, 500, 12, 0, "#5FA8A2"), Box(470, -290, 26, 110, 13, Color.White),
                Stands("bear", -530, Pose.Hold, Private), found ? Stack(-130, -270, 4, 270) : null,
                Stands("owl", found ? 240 : 140, found ? Pose.Eat : Pose.Hold, found ? "🥞" : Search),
            ])));
        // This has to wait until the quiz is built, because it moves nodes that Ask has made. A
        // new question needs a new row in places, or the index runs past its end.
        foreach (var (i, page) in quiz.Get<PlaceByPlace>()!.targetObjs.Index())
        {
            var (gap, words) = places[i];
            // Zip pairs the homes with the positions in the order of the page's children and stops
            // at the shorter list, so a fourth home would stay where it was.
            foreach (var (home, at) in page.Children.Where(child => child.Name.StartsWith("home of ")).Zip(words)) home.Position = at;
            // The pages count from 0 but the pictures' names from 1. The slot is put 240 below the
            // wanted gap, and the gap is raised by 240 inside it: for 385 the slot goes to 145.
            var slot = page[$"picture {i + 1}"];
            (slot.Position, slot.Size) = (gap - new Vector2(0, 240), new(660, 600));
            // The found word gets the same position as the gap, so that it appears just where the
            // gap was.
            slot["gap"].Position = slot["right"]["word"].Position = new(0, 240);
        }
        return quiz.WithPictures([.. Words.Select(word => (word.Text, word.Picture))], .66f);
    }

    /// <summary>
    /// Points on a circle, starting at the right. Six at 215 give (215, 0), then about (107.5,
    /// 186.2), and so on in steps of 60 degrees. A count of 0 gives no points and never reaches the
    /// division.
    /// </summary>
    static IEnumerable<Vector2> Around(int count, float far) => Enumerable.Range(0, count).Select(i => far * new Vector2(MathF.Cos(i * MathF.Tau / count), MathF.Sin(i * MathF.Tau / count)));
}

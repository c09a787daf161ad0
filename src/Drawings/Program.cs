using Kestova.Drawings;
using Kestova.Drawings.Figures;

// Fills a folder with one kind of the pictures that the app shows: KIND FOLDER
var (folder, now) = (args[1], DateTime.UtcNow);
Directory.CreateDirectory(folder);
switch (args[0])
{
    case "things": Workshop.Fill(folder, "drawing things", [.. Things.In("Things"), .. Painted.Emoji(new())]); break;
    case "places": Workshop.Fill(folder, "painting places", [.. Painted.Places(new())]); break;
    case "figures": Workshop.Fill(folder, "forming animals, people and hats", Bakery.Orders()); break;
}
// What changes while they are made is made again the next time.
var all = Path.Combine(folder, "all");
File.WriteAllText(all, "");
File.SetLastWriteTimeUtc(all, now);

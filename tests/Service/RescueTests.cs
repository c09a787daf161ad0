/*
 * Damages the database file in several ways and checks what Store.Open brings back, that two
 * stores cannot share a file, and that a removed family can no longer be found in the folder. Fill
 * writes a known number of records and closes the store, which leaves the database and a spare
 * copy beside it. A test then changes bytes, opens the file again and compares the counts. Records
 * adds up results and studies, 2 * 60 * 40 = 4800 after one Fill, and Damage is null when Open
 * noticed nothing.
 */
using System.Text;
using Kestova.Model;
using Kestova.Service;

namespace Kestova.Tests;

/// <summary>What is left of the families' data when the disk or the machine has damaged it, and when a family wants nothing left.</summary>
public sealed class RescueTests : IDisposable
{
    const int Families = 40;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kestova-rescue");

    string Database => Path.Combine(folder.FullName, "kestova.db");
    /// <summary>
    /// Must be the name that Store gives its copy, because tests delete and replace the copy
    /// through this path.
    /// </summary>
    string Spare => Database + ".spare";

    public void Dispose() => folder.Delete(true);

    /// <summary>
    /// Gives each family a number of its own: family 1 has 13800007919, family 40 has 13800316760.
    /// </summary>
    static string Phone(int family) => $"138{family * 7919 % 100_000_000:D8}";

    // Each family learns on many days, so that everybody's records lie all over the file.
    async Task Fill()
    {
        // Closed before Fill returns, because the callers go on to read and change the bytes of
        // the file.
        using var store = Store.Open(Database);
        await Fill(store);
    }

    static async Task Fill(Store store)
    {
        for (var batch = 0; batch < 60; batch++) await store.Do(db =>
        {
            for (var family = 1; family <= Families; family++)
            {
                // Sent in each of the 60 batches, but after the first it is ignored, so there is
                // one login for each family. The holes have no quotes around them: Db must bind
                // them as values, since the bare text would not be valid SQL.
                db.Execute($"INSERT OR IGNORE INTO login (phone, password, created) VALUES ({Phone(family)}, {new string('p', 90)}, '')");
                db.Execute($"INSERT OR IGNORE INTO child (phone, account_type, name, created) VALUES ({Phone(family)}, 0, {$"Child {family}"}, '')");
                db.Execute($"INSERT INTO study (child, day, minutes) VALUES ({family}, {$"day {batch}"}, 10)");
                db.Execute($"INSERT INTO result (child, type, level_id, lesson_id, part_id, score, time) VALUES ({family}, 1, 1, {batch}, 8, 1000, '2026-12-18 10:00:00')");
            }
            return true;
        });
    }

    /// <summary>
    /// Changes the given array in place and returns it; the cut alone gives a new, shorter array.
    /// </summary>
    static byte[] Damage(byte[] file, string how)
    {
        switch (how)
        {
            case "cut": return file[..(file.Length / 2)];
            // The first 100 bytes are the header of an SQLite file.
            case "header": file.AsSpan(0, 100).Fill(0x55); break;
            // Takes the header and also the start of the list of tables, which follows it on the
            // first page.
            case "first page": file.AsSpan(0, 4096).Clear(); break;
            // A wrong bit in the name of a column, and in what is left of older pages.
            case "tables":
                // Flipping the lowest bit turns n into o, so the same place is not found again and
                // the loop ends.
                for (int at; (at = file.AsSpan().IndexOf("nickname TEXT"u8)) >= 0;) file[at] ^= 1;
                break;
            // Dividing by two pages and multiplying by one lands on the start of a page near the
            // middle: 40960 bytes give 20480.
            case "middle": file.AsSpan(file.Length / 8192 * 4096, 4096).Fill(0x55); break;
        }
        return file;
    }

    /// <summary>
    /// The number is the least share of results and studies that must come back: 90 percent of 4800
    /// is 4320. Logins and children must be complete in each case.
    /// </summary>
    [Theory, InlineData("cut", 10), InlineData("header", 99), InlineData("first page", 99), InlineData("tables", 100), InlineData("middle", 90)]
    public async Task Whatever_can_be_read_of_a_damaged_file_goes_on(string how, int percent)
    {
        await Fill();
        File.WriteAllBytes(Database, Damage(File.ReadAllBytes(Database), how));
        // Without the spare copy, what comes back must have been read from the damaged file
        // itself.
        File.Delete(Spare);
        // The second time the rescue was cut off in its last moment.
        for (var start = 0; start < 2; start++)
        {
            using (var store = Store.Open(Database))
            {
                var (logins, children, results, studies) = await store.Do(db => (db.Value<int>($"SELECT count(*) FROM login"), db.Value<int>($"SELECT count(*) FROM child"),
                    db.Value<int>($"SELECT count(*) FROM result"), db.Value<int>($"SELECT count(*) FROM study")));
                Assert.Equal((Families, Families), (logins, children));
                Assert.InRange(results + studies, 2 * 60 * Families * percent / 100, 2 * 60 * Families);
            }
            // Puts the folder into the state just before a rescue ends: the finished file still
            // has its temporary name and the database is missing. The next Open must take it up
            // from there.
            if (start == 0) File.Move(Database, Database + ".rescued");
        }
        // The second start must not set aside another damaged file.
        Assert.Single(folder.GetFiles("*.damaged-*"));
    }

    static Task<int> Records(Store store) => store.Do(db => db.Value<int>($"SELECT (SELECT count(*) FROM result) + (SELECT count(*) FROM study)"));

    /// <summary>Whoever is killed leaves no more than a copy has that is made while the service runs.</summary>
    [Fact]
    public async Task The_file_alone_holds_everything()
    {
        var copy = Path.Combine(folder.FullName, "copy.db");
        using (var store = Store.Open(Database))
        {
            await Fill(store);
            // Copied while the store is open, and without any companion files, as if the service
            // had been killed at this moment.
            File.Copy(Database, copy);
        }
        foreach (var path in new[] { Database, copy })
        {
            using var store = Store.Open(path);
            Assert.Equal(2 * 60 * Families, await Records(store));
            Assert.Null(store.Damage);
        }
    }

    [Fact]
    public async Task One_wrong_bit_loses_nothing()
    {
        await Fill();
        var file = File.ReadAllBytes(Database);
        var noticed = 0;
        // Steps three pages and 61 bytes further each time, so the wrong bit falls on different
        // places within a page, and the bit itself goes round from 0 to 7.
        for (var (at, bit) = (0, 0); at < file.Length; at += 3 * 4096 + 61, bit++)
        {
            var path = Path.Combine(folder.FullName, $"{at}.db");
            // Each damaged file has a good spare copy beside it, which is why nothing at all may
            // be missing.
            File.Copy(Spare, path + ".spare");
            file[at] ^= (byte)(1 << bit % 8);
            File.WriteAllBytes(path, file);
            // The same XOR again restores the byte, so each file written has just one wrong bit.
            file[at] ^= (byte)(1 << bit % 8);
            using var store = Store.Open(path);
            Assert.Equal(2 * 60 * Families, await Records(store));
            if (store.Damage is not null) noticed++;
        }
        // Open need not notice each bit, as some may change nothing that matters, but if it
        // noticed none the test would have shown nothing.
        Assert.NotEqual(0, noticed);
    }

    [Fact]
    public async Task What_an_older_copy_has_joins_what_can_be_read()
    {
        await Fill();
        var older = File.ReadAllBytes(Spare);
        using (var store = Store.Open(Database)) await store.Do(db => db.Execute($"INSERT INTO study (child, day, minutes) VALUES (1, 'the last day', 10)"));
        // Puts the earlier copy back, so that the last day is in the main file alone.
        File.WriteAllBytes(Spare, older);
        var file = File.ReadAllBytes(Database);
        // Root pages are numbered from 1, so page n starts at (n - 1) * 4096. Its first byte tells
        // the kind of page, and 0 is no valid kind, so the children can no longer be read from
        // this file.
        using (var db = new Db(Database)) file[(db.Value<int>($"SELECT rootpage FROM sqlite_schema WHERE name = 'child'") - 1) * 4096] = 0;
        File.WriteAllBytes(Database, file);
        using var rescued = Store.Open(Database);
        // The 4800 records are in both files and must not be doubled; the one more is the last day
        // from the main file.
        Assert.Equal(2 * 60 * Families + 1, await Records(rescued));
        Assert.False(rescued.Damage!.IsTotal);
    }

    [Fact]
    public void A_second_service_on_one_folder_says_why_it_cannot_start()
    {
        using var first = Store.Open(Database);
        // The message must name --data, the option with which a second service gets another
        // folder.
        Assert.Contains("--data", Assert.Throws<IOException>(() => Store.Open(Database)).Message);
    }

    [Fact]
    public async Task A_family_that_left_can_be_read_nowhere()
    {
        await Fill();
        var service = new TestService();
        // Folder exists as soon as the TestService is made, so the damaged file can be put there
        // before the start. Removal must then also reach what the rescue leaves behind.
        File.WriteAllBytes(Path.Combine(service.Folder, "kestova.db"), Damage(File.ReadAllBytes(Database), "middle"));
        await service.InitializeAsync();
        var (leaving, staying) = (await service.Family(), await service.Family());
        // The signature of a PNG file, then 30,000 bytes of readable text, too much for one
        // database page and easy to search for.
        byte[] photo = [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A, .. Encoding.ASCII.GetBytes(string.Concat(Enumerable.Repeat("a photo of Mei ", 2000)))];
        await leaving.Post<SetProfileResponse>("setProfile", ("name", "Mei Mei"), ("nickname", "Mei Mei"), ("gender", 1), ("birthday", "2020-05-01"));
        Assert.Equal("0", (await leaving.Upload<UploadAvatarResponse>("picUpload", "profile_pic", [photo])).errcode);
        string[] secrets = [leaving.Phone, "Mei Mei", "a photo of Mei"];
        // Shows that the search finds the texts while the family is there; without it, finding
        // nothing afterwards would prove nothing.
        Assert.All(secrets, secret => Assert.NotEmpty(FilesWith(secret)));

        var token = (await service.Anyone.Post<GetTokenResponse>("getToken", ("hardward", "device"))).info;
        // getToken calls the field hardward and removeUser calls it hardware; the value must be
        // the same in both.
        Assert.Equal("0", await service.Anyone.Code("removeUser", ("hardware", "device"), ("token", token), ("phone", leaving.Phone), ("code", await service.NewCode(leaving.Phone))));
        Assert.All(secrets, secret => Assert.Empty(FilesWith(secret)));
        Assert.Equal("0", await staying.Code("getPointHistory"));
        await service.DisposeAsync();

        // Looks through the raw bytes of the files directly in the folder, so remains in unused
        // parts of the database count as well.
        IEnumerable<string> FilesWith(string text) => Directory.GetFiles(service.Folder).Where(f => File.ReadAllBytes(f).AsSpan().IndexOf(Encoding.UTF8.GetBytes(text)) >= 0);
    }

    [Fact]
    public async Task A_file_of_nonsense_is_kept_and_the_service_starts()
    {
        File.WriteAllText(Database, new string('?', 10_000));
        using (var store = Store.Open(Database))
        {
            Assert.Equal(0, await store.Do(db => db.Value<int>($"SELECT count(*) FROM login")));
            // Nothing could be read, so the loss is total: the service starts with empty tables
            // and the nonsense is kept as a damaged file.
            Assert.True(store.Damage!.IsTotal);
        }
        Assert.Single(folder.GetFiles("*.damaged-*"));
    }
}

Console.WriteLine("Brindle Cove");
